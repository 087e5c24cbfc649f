/*
 * Tests the offerwall use cases against a simulated phone, whose answers can be replaced and whose
 * calls are recorded. Each test starts the app, resolves use cases by name and checks both what
 * their streams give and what reached the SDK.
 */
import { firstValueFrom } from 'rxjs'
import { PlaytimeEvent } from '@/platform/playtime'
import { fails } from '@/platform/simulated/SimulatedPhone'
import { settled } from '@/testing/settled'
import { resolve, startApp } from '@/testing/startApp'
import { OfferwallEventType } from './SendAdjoeOfferwallEventUseCase'

const getGames = () => firstValueFrom(resolve('GetOfferwallAppsUseCase').call())

describe('the list of partner games', () => {
  test('waits for the SDK and for the terms; the installed games wait for the SDK alone', async () => {
    const { phone } = await startApp()
    // Neither the SDK nor the phone's storage holds an acceptance yet.
    await expect(getGames()).rejects.toThrow('User has not accepted tos')
    await expect(firstValueFrom(resolve('GetInstalledAppsUseCase').call())).resolves.toMatchObject({ result: [] })
    // From here on the SDK is not ready, and that error comes before the one about the terms.
    phone.answer('playtime', 'getStatus', async () => ({ isInitialized: false }))
    await expect(getGames()).rejects.toThrow('Playtime SDK is not initialized')
    // None of the calls above may have got as far as the campaigns.
    expect(phone.callsOf('playtimeStudio', 'getCampaigns')).toEqual([])
  })

  test('reminds an SDK that has lost the acceptance', async () => {
    const { phone } = await startApp()
    // The phone remembers an acceptance, stored as text, that the SDK does not report.
    phone.state.values.tos_accepted = 'true'
    await getGames()
    await getGames()
    // The first call tells the SDK again; the second finds the acceptance there and skips that
    // step, while the games are fetched both times.
    expect(phone.callsOf('playtime', 'setTosAccepted')).toHaveLength(1)
    expect(phone.callsOf('playtimeStudio', 'getCampaigns')).toHaveLength(2)
  })

  test('comes without empty bonus tasks', async () => {
    const { phone } = await startApp()
    phone.state.isTosAccepted = true
    // One campaign has an empty and a real bonus action, the other has no event config at all.
    phone.answer('playtimeStudio', 'getCampaigns', async () => ({
      campaigns: [{ eventConfig: { bonusActions: [{}, { amount: 50 }] } }, {}],
    }))
    const { result } = await getGames()
    // The empty action is gone and the one of 50 coins stays. The second game stays in the list
    // too, but has no advancePlusConfig, hence undefined.
    expect(result.map(app => app.advancePlusConfig?.bonusEvents.map(({ coins }) => coins))).toEqual([[50], undefined])
  })
})

describe('accepting the terms', () => {
  test('tells the SDK first, then the push service, the offerwall and the storage', async () => {
    const { phone } = await startApp()
    // The push service fails on purpose: the offerwall and the storage must be told all the same.
    phone.answer('pushwoosh', 'postEvent', () => {
      throw new Error('no push')
    })
    await firstValueFrom(resolve('AcceptTosUseCase').call())
    // Follow-up work may outlast the answer of the call, so it is awaited before the recorded
    // calls are read.
    await settled()
    const told = phone.calls.filter(({ operation }) => /setTosAccepted|postEvent|sendEvent/.test(operation))
    expect(told.map(({ operation, args }) => [operation, args[0]])).toEqual([
      ['setTosAccepted', undefined],
      ['postEvent', 'tos_accept'],
      ['sendEvent', PlaytimeEvent.EVENT_AGB_ACCEPTED],
    ])
    expect(phone.state.values.tos_accepted).toBe('true')
  })

  test('counts, as the phone remembers it, while the SDK can not say', async () => {
    const { phone } = await startApp()
    const isAccepted = () => firstValueFrom(resolve('IsTosAcceptedUseCase').call())
    phone.answer('playtimeStudio', 'getPermissions', fails('broken'))
    // Nothing is remembered yet, so the fallback answers no.
    expect(await isAccepted()).toBe(false)
    await firstValueFrom(resolve('AcceptTosUseCase').call())
    await settled()
    expect(await isAccepted()).toBe(true)
  })

  test('leaves everything as it was when the SDK refuses', async () => {
    const { phone } = await startApp()
    phone.answer('playtime', 'setTosAccepted', fails('offline'))
    await expect(firstValueFrom(resolve('AcceptTosUseCase').call())).rejects.toThrow('offline')
    await settled()
    expect(phone.callsOf('pushwoosh', 'postEvent')).toEqual([])
    // An empty storage shows that a refused acceptance is not remembered either.
    expect(phone.state.values).toEqual({})
  })
})

test('an event about a game needs the game, and an unknown one is refused at once', async () => {
  const { phone } = await startApp()
  const event = resolve('SendAdjoeOfferwallEventUseCase')
  // The errors are thrown by the call, not by its stream, so the call is wrapped in a function for
  // toThrow.
  expect(() => event.call({ type: OfferwallEventType.VIDEO_PLAY, appId: '' })).toThrow(
    'App ID is required for this event',
  )
  expect(() => event.call({ type: 'DANCE' as OfferwallEventType })).toThrow('Invalid offerwall event type')
  await firstValueFrom(event.call())
  await firstValueFrom(event.call({ type: OfferwallEventType.VIDEO_PLAY, appId: 'a.b' }))
  await firstValueFrom(event.call({ type: OfferwallEventType.APP_OPEN, appId: 'a.b' }))
  // The code is the first argument and the app ID the fourth. The call without an event leaves no
  // trace here, and APP_OPEN arrives without its ID.
  expect(phone.callsOf('playtime', 'sendEvent').map(([code, , , appId]) => [code, appId])).toEqual([
    [PlaytimeEvent.EVENT_VIDEO_PLAY, 'a.b'],
    [PlaytimeEvent.EVENT_APP_OPEN, undefined],
  ])
})

// An undefined profile means that the SDK must get nothing: a missing or unreadable birth date
// refuses the profile as a whole. The gender 'default' becomes 'unknown', and 23:30 at +01:00
// becomes 22:30 in UTC.
test.each([
  ['female', '1985-02-01', { gender: 'female', birthday: '1985-02-01T00:00:00.000Z' }],
  ['default', '1985-02-01', { gender: 'unknown', birthday: '1985-02-01T00:00:00.000Z' }],
  ['male', '1985-02-01T23:30:00+01:00', { gender: 'male', birthday: '1985-02-01T22:30:00.000Z' }],
  ['male', null, undefined],
  ['male', 'someday', undefined],
])('the profile "%s", born %s, reaches the SDK if it is whole', async (gender, birthDate, userProfile) => {
  const { phone } = await startApp()
  const sent = firstValueFrom(resolve('SendProfileToAdjoeUseCase').call({ gender, birthDate })).catch(() => 'refused')
  // A successful write emits undefined, which the catch above keeps apart from a refusal.
  expect(await sent).toBe(userProfile ? undefined : 'refused')
  expect(phone.callsOf('playtime', 'setPlaytimeOptions').map(([options]) => options)).toEqual(
    userProfile ? [expect.objectContaining({ userId: '', userProfile })] : [],
  )
})
