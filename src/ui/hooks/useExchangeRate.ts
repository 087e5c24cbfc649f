import { useEffect } from 'react'
import { useDependencies } from './useDependencies'
import { useLatest } from './useLatest'

/** What a coin is worth in money. Unless told otherwise it is fetched when the screen shows and when the level changes. */
export function useExchangeRate(isFetchedAutomatically = true) {
  const { accountLevelStore, exchangeRateStore } = useDependencies()
  const { accountLevel } = accountLevelStore

  const fetchExchangeRate = async () => {
    if (!accountLevelStore.accountLevel) await accountLevelStore.loadAccountLevel()
    return exchangeRateStore.fetchExchangeRate(accountLevelStore.accountLevel?.inProgram ?? false)
  }
  const fetchSilently = useLatest(() => {
    // The store has logged why it failed.
    fetchExchangeRate().catch(() => undefined)
  })

  // biome-ignore lint/correctness/useExhaustiveDependencies: each answer about the level brings a new record
  useEffect(() => {
    if (isFetchedAutomatically) fetchSilently()
  }, [isFetchedAutomatically, accountLevel, fetchSilently])

  return {
    exchangeRate: exchangeRateStore.exchangeRate,
    fetchExchangeRate,
    onBackground: () => exchangeRateStore.reset(),
  }
}
