/*
 * Runs the edit in a signed-in test app and reads the first recorded request: an address arrives
 * trimmed and in lower case, an empty or missing one unchanged.
 */
import { firstValueFrom } from 'rxjs'
import { resolve, startSignedIn } from '@/testing/startApp'

test.each([
  ['  Ada Byron@Mail.COM ', 'ada byron@mail.com'],
  ['', ''],
  [undefined, undefined],
])('the address "%s" is saved as "%s"', async (email, saved) => {
  const { sandbox } = await startSignedIn()
  await firstValueFrom(resolve('EditUserProfileUseCase').call({ inviteLink: '', timeZone: '', email }))
  expect(sandbox.requests[0].body).toEqual({ inviteLink: '', timeZone: '', email: saved })
})
