/*
 * Keeps the chosen payout type in local state, while its merchants live in the store. Choosing a
 * type first requests its merchants and then records the choice; the effect takes the same path
 * with the first type once the list is filled.
 */
import { useEffect, useState } from 'react'
import type { GraphQLPayoutType } from '@/core/payoutCatalogue'
import type { GraphQLPayoutStore } from '@/state/GraphQLPayoutStore'
import { useLatest } from '../useLatest'

interface Options {
  graphQLPayoutStore?: GraphQLPayoutStore
  types: GraphQLPayoutType[]
}

/** The kind of payout that the user looks at, at first the first one, and what its merchants offer. */
export function useSelectedPayoutType({ graphQLPayoutStore, types }: Options) {
  const [selectedType, setType] = useState<GraphQLPayoutType>()
  const getMerchants = (type?: GraphQLPayoutType, isForced?: boolean) => {
    // Checked at the call and not while drawing: without a store the hook still returns an empty
    // merchant list and a loading flag of true.
    if (!graphQLPayoutStore) {
      throw new Error('GraphQLPayoutStore is required but not provided to usePayoutTypeSelection')
    }
    if (type) graphQLPayoutStore.getMerchantsByTypeId(type.id, isForced)
  }
  const setSelectedType = useLatest((type: GraphQLPayoutType) => {
    getMerchants(type)
    setType(type)
  })
  useEffect(() => {
    // A choice once made is not replaced here, even if a newer list no longer holds it.
    if (!selectedType && types.length > 0) setSelectedType(types[0])
  }, [types, selectedType, setSelectedType])

  return {
    selectedType,
    setSelectedType,
    merchants: graphQLPayoutStore?.optionsWithMerchants ?? [],
    isLoadingMerchants: graphQLPayoutStore?.isOptionsLoading ?? true,
    refreshMerchants: () => getMerchants(selectedType, true),
  }
}
