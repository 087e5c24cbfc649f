/*
 * Checks for each thin marketing use case which operation of the platform it ends in and with
 * which arguments.
 */
import { firstValueFrom, type Observable } from 'rxjs'
import type { Platform } from '@/platform/platform'
import { resolve, startApp } from '@/testing/startApp'

/**
 * The last entry of a row is a function because the table is built before startApp has run, and
 * resolve needs the started app.
 */
const CALLS: [service: keyof Platform, operation: string, args: unknown[], call: () => Observable<unknown>][] = [
  [
    'pushwoosh',
    'init',
    [{ pw_appid: 'app', project_number: '7' }],
    () => resolve('InitPushWooshUseCase').call({ appId: 'app', projectNumber: '7' }),
  ],
  [
    'pushwoosh',
    'setTags',
    [{ registration_status: true }],
    () => resolve('SetTagsPushWooshUseCase').call({ tags: { registration_status: true } }),
  ],
  [
    'pushwoosh',
    'setTags',
    [{ test_group_id: '0' }],
    () => resolve('SetTestGroupIdPushWooshUseCase').call({ testGroupId: 0 }),
  ],
  [
    'pushwoosh',
    'postEvent',
    ['tos_accept', {}],
    () => resolve('PostEventPushWooshUseCase').call({ event: 'tos_accept' }),
  ],
  ['pushwoosh', 'setUserId', ['u1'], () => resolve('SetUserIdPushWooshUseCase').call({ userId: 'u1' })],
  ['pushwoosh', 'setEmails', ['a@b.cd'], () => resolve('SetEmailAddressPushWooshUseCase').call({ email: 'a@b.cd' })],
  [
    'NBNativeAppsFlyerCustomerIdSetter',
    'setAppsFlyerCustomerUUID',
    ['u1'],
    () => resolve('InitAppsFlyerUseCase').call('u1'),
  ],
  ['appEventsLogger', 'setUserID', ['u1'], () => resolve('SetFacebookUserIdUseCase').call('u1')],
]

test.each(CALLS)('%s.%s gets %j once somebody listens', async (service, operation, args, call) => {
  const { phone } = await startApp()
  const answer = call()
  // Calling alone must not reach the service; only the subscription that firstValueFrom makes may
  // do so.
  expect(phone.callsOf(service, operation)).toEqual([])
  await firstValueFrom(answer)
  // The list holds exactly one call, so an operation that ran twice would fail here as well.
  expect(phone.callsOf(service, operation)).toEqual([args])
})
