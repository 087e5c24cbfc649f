import { getLogger } from '@/core/moduleLogger'

/** How long the app waits for the phone's services, in milliseconds. */
const PATIENCE = 2000
/** How long for one that has let it wait before: a healthy one answers sooner. */
const LITTLE_PATIENCE = 50

const silentServices = new Set<string>()

/**
 * An answer of the phone's services, or what stands in for it when none comes in time; without a stand-in that is a
 * failure. A service that hangs would otherwise hold up the start and every request of the app.
 */
export function askPhone<T>(
  name: string,
  question: () => Promise<T> | T,
  standIn: () => T = () => {
    throw new Error(`${name} gave no answer`)
  },
): Promise<T> {
  return new Promise((resolve, reject) => {
    const giveUp = () => {
      if (!silentServices.has(name)) getLogger().warn(`${name} gave no answer`)
      silentServices.add(name)
      resolve(Promise.resolve().then(standIn))
    }
    const alarm = setTimeout(giveUp, silentServices.has(name) ? LITTLE_PATIENCE : PATIENCE)
    const answer = (async () => question())()
    answer
      .finally(() => {
        clearTimeout(alarm)
        silentServices.delete(name)
      })
      .then(resolve, reject)
  })
}
