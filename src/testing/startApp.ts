import { firstValueFrom } from 'rxjs'
import { registerDependencies } from '@/app/registerDependencies'
import { container, type Token } from '@/core/container'
import { settings } from '@/core/settings'
import { clearAnswers } from '@/data/api/answerCache'
import { forgetStores } from '@/data/persistFields'
import { installPlatform, platform } from '@/platform/platform'
import { type PhoneOptions, SimulatedPhone } from '@/platform/simulated/SimulatedPhone'
import { Sandbox } from '../../sandbox/Sandbox'

const running: Sandbox[] = []

afterEach(async () => {
  await Promise.all(running.splice(0).map(sandbox => sandbox.close()))
})

// A request that outlives the tests fails then, and there is no page left to say so on.
afterAll(() => installPlatform({ ...platform, notices: { toast() {}, alert() {} } }))

/** A new phone with the app's real classes on it, and a backend of its own. */
export async function startApp(options?: PhoneOptions) {
  const sandbox = new Sandbox()
  running.push(sandbox)
  settings.API_URL = await sandbox.listen()
  const phone = new SimulatedPhone(options)
  installPlatform(phone.platform)
  restartApp()
  return { sandbox, phone }
}

/** The same with a signed-in user; the requests of the sign-in are already forgotten. */
export async function startSignedIn(options?: PhoneOptions) {
  const app = await startApp(options)
  const signIn = container.resolve('AuthenticationUseCase')
  await firstValueFrom(signIn.call({ isAnon: true, customUUID: 'test-user', email: '', password: '' }))
  app.sandbox.requests.length = 0
  return app
}

/** All that the app holds in memory is gone; what it has saved on the phone is still there. */
export function restartApp() {
  clearAnswers('')
  forgetStores()
  registerDependencies()
}

/** The same while something is under way: what still runs reaches the phone no more. Resolves to the phone that does. */
export function endApp({ state }: SimulatedPhone) {
  const phone = new SimulatedPhone()
  Object.assign(phone.state, structuredClone(state))
  installPlatform(phone.platform)
  restartApp()
  return phone
}

export function resolve<K extends Token>(token: K) {
  return container.resolve(token)
}
