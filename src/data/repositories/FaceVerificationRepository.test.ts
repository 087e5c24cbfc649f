/*
 * Checks how the outcomes of the face verification SDK become statuses, with a simulated phone in
 * place of the real SDK. Each stream is collected into an array, so the tests also prove that
 * exactly one status comes out.
 */
import { lastValueFrom, toArray } from 'rxjs'
import { fails } from '@/platform/simulated/SimulatedPhone'
import { resolve, startApp } from '@/testing/startApp'

const succeeds = async () => {}
const start = () => lastValueFrom(resolve('FaceVerificationRepository').startVerification().pipe(toArray()))
const getStatus = () => lastValueFrom(resolve('FaceVerificationRepository').getStatus().pipe(toArray()))

// Starting a verification is judged by the failure's code, the second argument of fails. A code
// without an entry, such as 3, and a failure without a code both end as an error.
test.each([
  ['success', succeeds],
  ['success', fails('', '1')],
  ['cancelled', fails('', '2')],
  ['review', fails('', '7')],
  ['error', fails('', '3')],
  ['error', fails('no code')],
])('a verification ends with "%s"', async (status, answer) => {
  const { phone } = await startApp()
  phone.answer('playtime', 'faceVerification', answer)
  expect(await start()).toEqual([status])
})

// The status query is judged by the message instead. With no review remembered, an unknown message
// means not verified.
test.each([
  ['success', fails('verified')],
  ['review', fails('pending_review')],
  ['review', fails('max_attempts_reached')],
  ['cancelled', fails('cancelled')],
  ['notVerified', fails('not_initialized')],
  ['notVerified', fails('unknown')],
])('the SDK reports "%s"', async (status, answer) => {
  const { phone } = await startApp()
  phone.answer('playtime', 'faceVerificationStatus', answer)
  expect(await getStatus()).toEqual([status])
})

// The same answer, 'unknown', is read twice: first as a review, because code 8 left a mark, and at
// the end as not verified, because the success in between removed it.
test('a review is remembered until the SDK knows the user as verified', async () => {
  const { phone } = await startApp()
  phone.answer('playtime', 'faceVerification', fails('', '8'))
  await start()
  phone.answer('playtime', 'faceVerificationStatus', fails('unknown'))
  expect(await getStatus()).toEqual(['review'])
  phone.answer('playtime', 'faceVerificationStatus', succeeds)
  expect(await getStatus()).toEqual(['success'])
  phone.answer('playtime', 'faceVerificationStatus', fails('unknown'))
  expect(await getStatus()).toEqual(['notVerified'])
})
