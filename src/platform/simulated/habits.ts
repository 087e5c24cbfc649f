import type { SimulatedPhone } from './SimulatedPhone'

/** Minutes that the owner of a new phone has played on each of the last evenings. */
const HABITS = { 'games.wordorchard': [31, 0, 24, 12, 45, 18], 'games.pocketputt': [12, 20, 0, 9, 0, 15] }
const HOUR = 60 * 60 * 1000

/** So that the app has something to tell about the user's own games from the start. */
export function addHabits(phone: SimulatedPhone) {
  const evening = new Date().setHours(20, 0, 0, 0)
  for (const [index, [packageName, evenings]] of Object.entries(HABITS).entries()) {
    for (const [day, minutes] of evenings.entries()) {
      if (minutes) phone.play(packageName, minutes * 60, evening - (day + 1) * 24 * HOUR + index * HOUR)
    }
  }
}
