import { InSheet } from '@/testing/InSheet'
import { ClaimWelcomeGift } from './ClaimWelcomeGift'
import { PushWooshActivation } from './PushWooshActivation'
import { WelcomeBonus } from './WelcomeBonus'

export const examples = {
  'How the gift is earned': () => (
    <InSheet>
      <ClaimWelcomeGift />
    </InSheet>
  ),
  'The bonus has come': () => (
    <InSheet>
      <WelcomeBonus />
    </InSheet>
  ),
  'Push notices': () => (
    <InSheet>
      <PushWooshActivation />
    </InSheet>
  ),
}
