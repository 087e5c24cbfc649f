/*
 * Requests the merchants of all payout types in one go, the first time the hook is enabled and has
 * both a store and a filled list.
 */
import { useEffect, useRef } from 'react'
import type { GraphQLPayoutType } from '@/core/payoutCatalogue'
import type { GraphQLPayoutStore } from '@/state/GraphQLPayoutStore'

interface Options {
  graphQLPayoutStore?: GraphQLPayoutStore
  types: GraphQLPayoutType[]
  enabled?: boolean
}

/** So that the other tabs show their merchants at once. */
export function usePrefetchPayoutMerchants({ graphQLPayoutStore, types, enabled = true }: Options) {
  const isDone = useRef(false)
  useEffect(() => {
    if (isDone.current || !enabled || !graphQLPayoutStore || types.length === 0) return
    // Set before the call, so that a later list or another store starts no second prefetch while
    // the component stays mounted.
    isDone.current = true
    graphQLPayoutStore.prefetchAllMerchants(types.map(({ id }) => id))
  }, [graphQLPayoutStore, types, enabled])
}
