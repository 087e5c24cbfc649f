import { AppState } from 'react-native'

/** When to look into the wallet, in milliseconds: what was sent is booked some time after its answer. */
export const LOOKS = [1500, 3500, 7500, 15_500, 23_500, 31_500]
/** Leaves the last look as long as a good answer takes. The user doesn't wait longer for a backend that is silent. */
const LIMIT = 32_000
const TICK = 250

const tick = () => new Promise(resolve => setTimeout(resolve, TICK))

/**
 * Resolves with whether the wallet shows by now what was sent. Only time with the app in front counts: in the background
 * the phone holds all timers, and on the return it fires them together.
 */
export async function awaitBooking(isBooked: () => boolean, look: (number: number) => Promise<void>): Promise<boolean> {
  let time = 0
  let looks = 0
  let isLooking = false
  while (!isBooked() && time < LIMIT) {
    await tick()
    if (AppState.currentState === 'active') time += TICK
    if (isLooking || !(time >= LOOKS[looks])) continue
    isLooking = true
    looks += 1
    look(looks).finally(() => {
      isLooking = false
    })
  }
  return isBooked()
}
