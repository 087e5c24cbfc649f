/*
 * Draws the recommendation hook in a tiny screen on the simulated phone and backend, and reads the
 * package names that it prints, in their order. Each test begins with open(), which gives the user
 * enough play for the model to be asked and lets the test change the phone before the screen is
 * drawn. The order of the names and the number of requests to the model tell which way the hook
 * has picked.
 */
import { screen, waitFor } from '@testing-library/react'
import { Text } from 'react-native'
import { offeredGames, SIMULATED_APPS } from '@/platform/simulated/games'
import type { SimulatedPhone } from '@/platform/simulated/SimulatedPhone'
import { renderScreen } from '@/testing/renderScreen'
import { resolve, startSignedIn } from '@/testing/startApp'
import { navigationRef } from '@/util/navigation/navigationRef'
import { ROUTES } from '@/util/navigation/routes'
import { useOfferwallRecommendation } from './useOfferwallRecommendation'

const MODEL = '/offerwall/v1/recommendations'
/**
 * More than the ten that the hook picks at most, so that a cut list differs from the whole one.
 */
const GAME_COUNT = 14
const offered = offeredGames(GAME_COUNT).map(({ packageName }) => packageName)
const played = SIMULATED_APPS.filter(({ isGame, campaign }) => isGame && !campaign).slice(0, 2)

function Games() {
  const { recommendedApps, isLoading } = useOfferwallRecommendation()
  return <Text>{isLoading ? 'loading' : `games: ${recommendedApps.map(app => app.packageName).join(' ')}`}</Text>
}
const findGames = (games: string[]) => screen.findByText(`games: ${games.join(' ')}`)

/** The model likes the last games best. */
const LIKINGS = {
  status: 200,
  body: { recommendations: offered.map((packageName, index) => ({ packageName, rank: -index })) },
}

async function open(change?: (phone: SimulatedPhone) => void) {
  const { phone, sandbox } = await startSignedIn({ gameCount: GAME_COUNT })
  Object.assign(phone.state, { isUsageAccessGranted: true, isTosAccepted: true })
  for (const { packageName } of played) phone.play(packageName, 300)
  // Despite its name, fail() sets whatever answer it is given, here a good one with status 200.
  sandbox.fail(MODEL, LIKINGS)
  // Comes after the defaults, so that a test can take them back.
  change?.(phone)
  await renderScreen(<Games />)
  screen.getByText('loading')
  return { phone, sandbox }
}
/**
 * The lowest rank is the best: the last of the 14 games has -13, so the picks run from index 13
 * down to 4.
 */
const best = offered.toReversed().slice(0, 10)

test('the ten games that the model likes best are picked once', async () => {
  const { sandbox } = await open()
  await findGames(best)
  expect(sandbox.requestsTo(MODEL)).toHaveLength(1)
})

test('who has hardly played gets the most valuable games, without the model', async () => {
  const { sandbox } = await open(phone => {
    phone.state.usageEvents = []
  })
  await findGames(offered.slice(0, 10))
  expect(sandbox.requestsTo(MODEL)).toEqual([])
})

test('a test group of the offerwall sees all games', async () => {
  const { sandbox } = await open(() => resolve('OfferwallStore').getAdjoeTestGroup())
  await findGames(offered)
  expect(sandbox.requestsTo(MODEL)).toEqual([])
})

test('after a failure there are games all the same, and better ones when the user comes back', async () => {
  const { sandbox } = await open()
  // Without a profile the data for the model can't be put together, so the hook falls back to the
  // first ten games and doesn't count itself as done.
  sandbox.fail('/user/v1/profile', { status: 500 })
  await findGames(offered.slice(0, 10))
  sandbox.recover()
  // recover() has also dropped the model's answer, so it is set once more.
  sandbox.fail(MODEL, LIKINGS)
  navigationRef.current?.navigate(ROUTES.WALLET)
  await screen.findByText(ROUTES.WALLET)
  navigationRef.current?.goBack()
  await findGames(best)
})

test('an offerwall that gives no games yet is waited for', async () => {
  const { phone } = await open(phone => {
    phone.state.isTosAccepted = false
  })
  // The error shows that the first load has ended without games. Had the terms been accepted
  // earlier, that load could have found some.
  await waitFor(() => expect(phone.callsOf('crashReporter', 'recordError')).toHaveLength(1))
  phone.state.isTosAccepted = true
  // The screen gets no new focus here: the hook has to notice by itself that the store now has
  // games.
  await resolve('OfferwallStore').fetchOfferwallApps(true)
  await findGames(best)
})
