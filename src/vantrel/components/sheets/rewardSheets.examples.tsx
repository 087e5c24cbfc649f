/*
 * Shows the sheets about the welcome gift and push notices. The two gift sheets share one
 * preparation.
 */
import { runInAction } from 'mobx'
import { InSheet } from '@/testing/InSheet'
import type { Dependencies } from '@/ui/hooks/useDependencies'
import { ClaimWelcomeGift } from './ClaimWelcomeGift'
import { PushWooshActivation } from './PushWooshActivation'
import { WelcomeBonus } from './WelcomeBonus'

const promiseCoins = ({ offerWallStore }: Dependencies) =>
  runInAction(() => {
    // Any amount but 0 will do: the welcome sheet takes this field ahead of the wallet's and the
    // configured bonus, so it reads 1500 whatever those hold.
    offerWallStore.welcomeBonusCoins = 1500
  })

export const examples = {
  'How the gift is earned': () => (
    <InSheet prepare={promiseCoins}>
      <ClaimWelcomeGift />
    </InSheet>
  ),
  'The bonus has come': () => (
    <InSheet prepare={promiseCoins}>
      <WelcomeBonus />
    </InSheet>
  ),
  'Push notices': () => (
    <InSheet>
      <PushWooshActivation />
    </InSheet>
  ),
}
