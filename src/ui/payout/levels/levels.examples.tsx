/*
 * Shows the progress row by itself and two sheets about account levels, all with the same sample
 * account. The row gets the account as props, while the sheets read it from the store that
 * reachBronze fills beforehand.
 */
import { runInAction } from 'mobx'
import { InSheet } from '@/testing/InSheet'
import type { Dependencies } from '@/ui/hooks/useDependencies'
import { AccountLevelStatusBottomSheet } from '../sheets/AccountLevelStatusBottomSheet'
import { MainAccountLevelBottomsheet } from '../sheets/MainAccountLevelBottomsheet'
import { ProgressRow } from './ProgressRow'

/**
 * With 12,000 coins and a silver goal of 20,000 the first bar is 60 % full.
 */
const account = {
  currentLevel: 'bronze',
  loyaltyCoins: 12_000,
  inProgram: true,
  levels: {
    bronze: { goal: 5000, discount: 0 },
    silver: { goal: 20_000, discount: 10 },
    gold: { goal: 50_000, discount: 20 },
  },
}

const reachBronze = ({ accountLevelStore }: Dependencies) =>
  runInAction(() => {
    // One action for both changes, so observers don't react to a state with only the first of
    // them.
    accountLevelStore.accountLevel = account
    accountLevelStore.hasReachedBronzeBefore = true
  })

export const examples = {
  'Way to gold': () => <ProgressRow accountLevel={account} total={12_000} currentLevel="bronze" />,
  'Level reached': () => (
    <InSheet prepare={reachBronze}>
      <AccountLevelStatusBottomSheet />
    </InSheet>
  ),
  Levels: () => (
    <InSheet prepare={reachBronze}>
      <MainAccountLevelBottomsheet />
    </InSheet>
  ),
}
