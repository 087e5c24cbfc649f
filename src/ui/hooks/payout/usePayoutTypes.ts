import { useMemo } from 'react'
import type { GraphQLPayoutType } from '@/core/payoutCatalogue'
import type { GraphQLPayoutStore } from '@/state/GraphQLPayoutStore'
import { useOnFocus } from '../useOnFocus'

const NONE: GraphQLPayoutType[] = []

/** The kinds of payouts in the order that the catalogue wants them in. */
export function usePayoutTypes({ graphQLPayoutStore: store }: { graphQLPayoutStore?: GraphQLPayoutStore }) {
  const load = async (isForced = false) => {
    if (!store) throw new Error('GraphQLPayoutStore is required but not provided to usePayoutTypes')
    await store.getTypesGraphQL(isForced)
  }
  useOnFocus(isFirst => {
    // The store has logged why it failed.
    if (isFirst) load().catch(() => undefined)
  })

  const { payoutTypes = NONE } = store ?? {}
  const types = useMemo(() => [...payoutTypes].sort((one, other) => one.place - other.place), [payoutTypes])
  return { types, refresh: () => load(true) }
}
