/*
 * Checks the tracing of operations through the log records that reach a simulated phone, for the
 * stream form and the promise form. The app is started anew before each test, so the records
 * compared are those of one test.
 */
import { firstValueFrom, of, throwError, timer } from 'rxjs'
import type { SimulatedPhone } from '@/platform/simulated/SimulatedPhone'
import { startApp } from '@/testing/startApp'
import { reportAlarmWrapperWithTime } from './alarms'
import * as promiseAlarms from './promiseAlarms'

let phone: SimulatedPhone
beforeEach(async () => {
  phone = (await startApp()).phone
})

/**
 * Leaves out the third argument of reportLog, which the tests don't compare.
 */
const records = () =>
  phone
    .callsOf('NBNativeLogger', 'reportLog')
    .map(([message, category, , properties]) => [message, category, properties])

test('a traced stream yields its value and tells how long it took', async () => {
  const traced = reportAlarmWrapperWithTime(() => of('value'), 'load', { count: 2 })
  // Making the stream logs nothing; the start is told on subscription.
  expect(records()).toEqual([])
  expect(await firstValueFrom(traced)).toBe('value')
  expect(records()).toEqual([
    ['load_start', 'alarm', {}],
    ['load_finish', 'alarm', { time: expect.stringMatching(/^\d+(\.\d+)?$/), count: '2' }],
  ])
})

test('a failure is told and passed on, in both forms', async () => {
  const failure = new Error('no')
  await expect(firstValueFrom(reportAlarmWrapperWithTime(() => throwError(() => failure), 'a'))).rejects.toBe(failure)
  await expect(promiseAlarms.reportAlarmWrapper(() => Promise.reject(failure), 'b')).rejects.toBe(failure)
  // Throws before there is a promise, unlike b, whose promise is rejected; both must end in a
  // rejection with the same error.
  const failAtOnce = () => {
    throw failure
  }
  await expect(promiseAlarms.reportAlarmWrapper(failAtOnce, 'c')).rejects.toBe(failure)
  expect(records().map(([message]) => message)).toEqual(['a_start', 'a_fail', 'b_start', 'b_fail', 'c_start', 'c_fail'])
})

test('an operation that nobody waits for any more still has its end told', async () => {
  reportAlarmWrapperWithTime(() => timer(5), 'late')
    .subscribe()
    .unsubscribe()
  // Longer than the 5 ms of the timer, which fires after the unsubscribe.
  await new Promise(resolve => setTimeout(resolve, 20))
  expect(records().map(([message]) => message)).toEqual(['late_start', 'late_finish'])
})

test('the promise form hands its properties on as they are, past the crash reporter', async () => {
  await promiseAlarms.reportAlarmWrapperWithTime(async () => 1, 'verify', { count: 2 })
  // The count stays the number 2 here, while the stream form's record has it as text; index 0 is
  // the start.
  expect(records()[1]).toEqual(['verify_finish', 'alarm', { time: expect.any(String), count: 2 }])
  expect(phone.callsOf('crashReporter', 'log')).toEqual([])
})
