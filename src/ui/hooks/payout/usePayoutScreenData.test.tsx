/*
 * Tests the combined payout hook through a bare component, with real stores and a sandbox that
 * counts requests. The first test covers the choice of a payout type and the reload after a level
 * change, the second the level request that follows a new balance.
 */
import { act, waitFor } from '@testing-library/react'
import { observer } from 'mobx-react-lite'
import { AccountLevelValue } from '@/core/walletEntries'
import { clearAnswers } from '@/data/api/answerCache'
import { renderScreen } from '@/testing/renderScreen'
import { setFields } from '@/testing/setFields'
import { resolve, startSignedIn } from '@/testing/startApp'
import { useDependencies } from '../useDependencies'
import { usePayoutScreenData } from './usePayoutScreenData'

let data: ReturnType<typeof usePayoutScreenData>
/**
 * Draws nothing and only hands out the hook's latest result. It has to be an observer, or changes
 * in the stores would not bring a new one.
 */
const Screen = observer(() => {
  // The hook knows this store by another name than the dependencies do.
  const { graphQLStore: graphQLPayoutStore, ...stores } = useDependencies()
  data = usePayoutScreenData({ ...stores, graphQLPayoutStore })
  return null
})

test('the first kind of payout is chosen, another one shows its own merchants, and a new level loads all anew', async () => {
  const { sandbox } = await startSignedIn()
  const catalogueRequests = () => sandbox.requestsTo('/payout/v2/options').length
  await renderScreen(<Screen />)
  await waitFor(() => expect(data.payoutOptions.length).toBeGreaterThan(0))
  const places = data.types.map(({ place }) => place)
  // Sorts a copy, because sorting in place would change the very list under test and make the
  // comparison pass regardless.
  expect(places).toEqual([...places].sort((one, other) => one - other))
  expect(data.selectedType).toBe(data.types[0])

  const [, second] = data.types
  act(() => data.setSelectedType(second))
  await waitFor(() => expect(data.isOptionsLoading).toBe(false))
  expect(data).toMatchObject({
    selectedType: second,
    payoutOptions: resolve('GraphQLPayoutStore').optionsWithMerchants,
  })

  // Sets the level directly, without a request. The cast allows an object with just the two fields
  // that matter here.
  const setLevel = (currentLevel: string) =>
    setFields('AccountLevelStore', { accountLevel: { inProgram: true, currentLevel } as never })
  const before = catalogueRequests()
  act(() => setLevel(AccountLevelValue.Bronze))
  // Learning the first level is no change of level, so nothing is loaded again.
  expect(catalogueRequests()).toBe(before)
  act(() => setLevel(AccountLevelValue.Silver))
  // A real change costs one request and one more for each type: with 4 types, 5 in all.
  await waitFor(() => expect(catalogueRequests()).toBe(before + 1 + data.types.length))
  expect(data).toMatchObject({ isLevelSystemAvailable: true, isUserSilverLevel: true })
})

test('the level is asked for again when the balance has changed', async () => {
  const { sandbox } = await startSignedIn()
  await renderScreen(<Screen />)
  const levelRequests = () => sandbox.requestsTo('/wallet/v2/loyalty-level-info').length
  // Waits for the first loading to end, so that its requests are not counted as the new one.
  await waitFor(() => {
    expect(resolve('AccountLevelStore').accountLevel).toBeDefined()
    expect(resolve('WalletStore').isLoadWalletRequestLoading).toBe(false)
  })
  const before = levelRequests()
  // The balance has to differ on the server, since loading the same one again would not trigger
  // the level request.
  sandbox.user.book('manual', 300)
  // Both answers could still serve.
  clearAnswers('')
  resolve('WalletStore').loadWallet()
  await waitFor(() => expect(levelRequests()).toBe(before + 1))
})
