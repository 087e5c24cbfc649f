/*
 * Checks which of two sources decides a feature flag, what happens when one can't be reached or
 * read, and what is logged. Each test gets a freshly started app on a simulated phone, whose state
 * stands for what the two services would answer.
 */
import { firstValueFrom } from 'rxjs'
import { fails, type SimulatedPhone } from '@/platform/simulated/SimulatedPhone'
import { errorsOf } from '@/testing/errorsOf'
import { resolve, startApp } from '@/testing/startApp'

let phone: SimulatedPhone
beforeEach(async () => {
  phone = (await startApp()).phone
})

const logged = () => phone.callsOf('crashReporter', 'log').map(([line]) => line)

// The experiment's variant decides whenever there is one, and the comparison is case-sensitive:
// 'Enabled' is off although Firebase says 'enabled'. In the last three rows the answer follows
// Firebase, where no value counts as off.
test.each([
  ['enabled', 'disabled', true],
  ['disabled', 'enabled', false],
  ['Enabled', 'enabled', false],
  ['', 'enabled', true],
  ['', 'disabled', false],
  ['', undefined, false],
])('with "%s" in the experiment and "%s" at Firebase the flag is %s', async (variant, remote, isOn) => {
  const flags = resolve('FeatureFlagRepository')
  await firstValueFrom(flags.init('u1'))
  phone.state.experiments.streaks = variant
  if (remote) phone.state.remoteConfig.streaks = remote
  expect(flags.is('streaks', 'enabled')).toBe(isOn)
})

// A failed init still reaches the caller as a rejection, yet it opens the flags: the same question
// gives false before it and true after it, from the variant already on the phone.
test('every flag is off until both sources were asked; offline, what they knew before counts', async () => {
  phone.state.experiments.streaks = 'enabled'
  const flags = resolve('FeatureFlagRepository')
  expect(flags.is('streaks', 'enabled')).toBe(false)
  phone.answer('firebase', 'fetchAndActivate', fails('offline'))
  phone.answer('kestrava', 'fetchAndActivateExperiments', fails('offline'))
  await expect(firstValueFrom(flags.init('u1'))).rejects.toThrow('offline')
  expect(flags.is('streaks', 'enabled')).toBe(true)
})

test.each([
  ['kestrava', 'getExperimentVariant'],
  ['firebase', 'getValue'],
] as const)('a flag that %s can’t read is off, and the log tells so once', async (service, operation) => {
  // With no experiments the question goes on to Firebase, which the second row needs in order to
  // reach getValue. In the first row Firebase would say 'enabled', but a failed experiment lookup
  // doesn't fall back to it.
  phone.state.experiments = {}
  phone.state.remoteConfig.streaks = 'enabled'
  const flags = resolve('FeatureFlagRepository')
  await firstValueFrom(flags.init('u1'))
  const fail = () => {
    throw new Error('broken')
  }
  phone.answer(service, operation as never, fail as never)
  // Asked twice on purpose: both answers are false, but only the first one writes an error.
  expect([flags.is('streaks', 'enabled'), flags.is('streaks', 'enabled')]).toEqual([false, false])
  expect(errorsOf(phone)).toEqual(['Could not read the feature flag streaks'])
})

test('a flag is logged once after each fetch, and Firebase is told who asks', async () => {
  phone.state.experiments = {}
  const flags = resolve('FeatureFlagRepository')
  // Two fetches with two questions each give four log lines, not eight, since the second question
  // in each round stays silent. Only the second round adds the advertisingId property.
  for (const advertisingId of ['', 'ad-1']) {
    await firstValueFrom(flags.init('u1', advertisingId))
    flags.is('streaks', 'enabled')
    flags.is('streaks', 'enabled')
  }
  const lines = ['user not in kestrava-experiment streaks', 'firebase feature-flag streaks: no value']
  expect(logged()).toEqual([...lines, ...lines])
  expect(phone.callsOf('firebase', 'setUserProperty')).toEqual([
    ['uuid', 'u1'],
    ['uuid', 'u1'],
    ['advertisingId', 'ad-1'],
  ])
})
