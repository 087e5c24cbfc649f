/*
 * Runs the consent use cases against the simulated phone and checks what reaches its services,
 * also when the offerwall or the link handler fails.
 */
import { firstValueFrom } from 'rxjs'
import { PlaytimeEvent } from '@/platform/playtime'
import { fails } from '@/platform/simulated/SimulatedPhone'
import { resolve, startApp } from '@/testing/startApp'

test('usage access that was given in the settings is noticed once', async () => {
  const { phone } = await startApp()
  // Called once but listened to four times below: each subscription reads the storage and the
  // phone anew.
  const check = resolve('CheckIfUsagePermissionHasChangedUseCase').call()
  const grants = () => phone.callsOf('pushwoosh', 'postEvent').filter(([event]) => event === 'usage_permission_given')
  // The second number counts the events since the start, not those of the step: the repeated true
  // adds none, as the stored value is true by then.
  for (const [isGranted, noticed] of [
    [false, 0],
    [true, 1],
    [true, 1],
    [false, 1],
  ] as const) {
    phone.state.isUsageAccessGranted = isGranted
    expect(await firstValueFrom(check)).toBe(isGranted)
    expect(grants()).toHaveLength(noticed)
    // A refusal is stored too, so access given again later would count as new.
    expect(phone.state.values.usage_permission_given).toBe(String(isGranted))
  }
})

test('the settings open even when the offerwall does not hear of the consent', async () => {
  const { phone } = await startApp()
  phone.answer('playtime', 'sendEvent', fails('offline'))
  await firstValueFrom(resolve('UserAcceptedUsagePermissionUseCase').call())
  await firstValueFrom(resolve('DeclineToSUseCase').call())
  expect(phone.callsOf('playtime', 'sendEvent').map(([event]) => event)).toEqual([
    PlaytimeEvent.EVENT_USAGE_PERMISSION_ACCEPTED,
    PlaytimeEvent.EVENT_AGB_DECLINED,
  ])
  // One call for two use cases: declining the terms opens no settings.
  expect(phone.callsOf('playtime', 'showUsagePermissionScreen')).toHaveLength(1)
})

test.each([
  ['ShowPrivacyPolicyUseCase', '/legal/v1/privacy/com.fernplay.app/pt', 'cannot open privacy policy url'],
  [
    'ShowConsentWithdrawalFormUseCase',
    '/legal/v1/agreement-cancellation/com.fernplay.app/pt',
    'cannot open consent withdrawal form url',
  ],
] as const)('%s opens its page for the app and the language', async (name, page, failure) => {
  const { phone } = await startApp({ languages: ['pt-BR'] })
  phone.answer('links', 'open', async () => {})
  phone.answer('links', 'canOpen', async () => true)
  await firstValueFrom(resolve(name).call())
  phone.answer('links', 'canOpen', async () => false)
  await expect(firstValueFrom(resolve(name).call())).rejects.toThrow(failure)
  // One entry for two calls, as the second stopped at canOpen.
  expect(phone.callsOf('links', 'open')).toEqual([[expect.stringMatching(new RegExp(`${page}$`))]])
})
