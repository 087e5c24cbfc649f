/*
 * Shows the sheets of the e-mail collector in the order in which a user meets them, from the
 * information to the reward. The first two need no data, the third gets the address as payload and
 * the last finds its amount in the store.
 */
import { runInAction } from 'mobx'
import { InSheet } from '@/testing/InSheet'
import { EmailCollectorEmailVerificationBottomSheet } from './EmailCollectorEmailVerificationBottomSheet'
import { EmailCollectorInfoBottomSheet } from './EmailCollectorInfoBottomSheet'
import { EmailCollectorRewardInputBottomSheet } from './EmailCollectorRewardInputBottomSheet'
import { EmailCollectorRewardSuccessBottomSheet } from './EmailCollectorRewardSuccessBottomSheet'

export const examples = {
  Information: () => (
    <InSheet>
      <EmailCollectorInfoBottomSheet />
    </InSheet>
  ),
  Address: () => (
    <InSheet>
      <EmailCollectorRewardInputBottomSheet />
    </InSheet>
  ),
  'Mail on its way': () => (
    <InSheet payload={{ email: 'fern@example.com' }}>
      <EmailCollectorEmailVerificationBottomSheet />
    </InSheet>
  ),
  Reward: () => (
    <InSheet
      prepare={({ emailCollectorStore }) =>
        runInAction(() => {
          // The reward is state of the store, so it is changed in an action instead of being
          // passed as payload.
          emailCollectorStore.reward = 2500
        })
      }
    >
      <EmailCollectorRewardSuccessBottomSheet />
    </InSheet>
  ),
}
