/*
 * Checks when the test group is sent to the attribution SDK and what the start of that SDK needs
 * and leaves behind. A new app is started before each test, and the expectations read the calls
 * recorded on its phone.
 */
import { firstValueFrom } from 'rxjs'
import { settings } from '@/core/settings'
import { fails, type SimulatedPhone } from '@/platform/simulated/SimulatedPhone'
import { resolve, startApp } from '@/testing/startApp'

let phone: SimulatedPhone
beforeEach(async () => {
  phone = (await startApp()).phone
})

describe('the test group at the offerwall', () => {
  const report = () => firstValueFrom(resolve('SendAdjoeTestGroupToKestravaUseCase').call())
  // Keeps the second argument, the group; the first is the experiment's name.
  const variants = () => phone.callsOf('kestrava', 'setExperimentVariant').map(([, variant]) => variant)

  test('reaches the attribution SDK once for every change', async () => {
    // The time is among the arguments that the SDK gets, so the clock is held still for the
    // comparison.
    const now = jest.spyOn(Date, 'now').mockReturnValue(1_700_000_000_000)
    expect(await report()).toBe(true)
    expect(phone.callsOf('kestrava', 'setExperimentVariant')).toEqual([['adjoe', '3', [], 1_700_000_000_000]])
    now.mockRestore()
    expect(await report()).toBe(false)
    // 3 has been sent already. 5 is new; null is skipped and leaves 5 stored, so the next 5 isn't
    // sent; 3 and 0 are changes again. That makes 3, 5, 3, 0.
    for (const group of [5, null, 5, 3, 0]) {
      phone.answer('playtime', 'getTestGroup', async () => group)
      await report()
    }
    expect(variants()).toEqual(['3', '5', '3', '0'])
  })

  test('is sent again when the SDK did not take it', async () => {
    phone.answer('kestrava', 'setExperimentVariant', fails('no'))
    await expect(report()).rejects.toThrow('no')
    // Had the first run saved the group in spite of the failure, this one would yield false
    // instead of trying again.
    await expect(report()).rejects.toThrow('no')
    expect(variants()).toEqual(['3', '3'])
  })
})

describe('the start of the SDK', () => {
  const start = () => firstValueFrom(resolve('InitAttributionUseCase').call())
  // The category is the second argument of a report; other log lines are left out.
  const alarms = () => phone.callsOf('NBNativeLogger', 'reportLog').filter(([, category]) => category === 'alarm')

  afterEach(() => {
    settings.MARKETING_SDK_API_TOKEN = ''
  })

  test('needs a token', async () => {
    settings.MARKETING_SDK_API_TOKEN = ''
    await expect(start()).rejects.toThrow('Marketing SDK API token is not set')
    expect(phone.callsOf('kestrava', 'initialize')).toEqual([])
    expect(alarms()).toEqual([])
  })

  test('is traced', async () => {
    settings.MARKETING_SDK_API_TOKEN = 'token'
    await start()
    expect(phone.callsOf('kestrava', 'initialize')).toEqual([['token']])
    expect(alarms().map(([message]) => message)).toEqual(['kestrava_start', 'kestrava_finish'])
  })
})
