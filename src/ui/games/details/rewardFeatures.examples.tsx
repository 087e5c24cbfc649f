/*
 * Shows the building blocks of the reward cards in states that come from props alone: boosted,
 * expired, locked and with a very long title. No example sets up a store. The sample icon, text
 * and content are created once and shared between the examples.
 */
import fire from '@iconify-icons/ph/fire-fill'
import joystick from '@iconify-icons/ph/game-controller-fill'
import lightning from '@iconify-icons/ph/lightning-fill'
import lock from '@iconify-icons/ph/lock-fill'
import trophy from '@iconify-icons/ph/trophy-fill'
import { View } from 'react-native'
import { appTheme } from '@/core/theme/appTheme'
import { Icon, TextVariants } from '@/ui/kit'
import { RewardFeatureCard } from './RewardFeatureCard'
import { RewardFeatureLockedCard } from './RewardFeatureLockedCard'
import { SectionItem } from './SectionItem'

const { primary, customYellow } = appTheme.colors
const trophyIcon = <Icon image={trophy} color={primary} />
/**
 * Used in two rows that differ only in whether they have an icon.
 */
const STEP = 'Complete the tasks below and receive rewards for each of them.'
const content = <TextVariants.BodyMedium text="Play for 60 minutes today and get your coins tomorrow." />

export const examples = {
  // The flag, the text and the icon of the boost are separate props, passed together here.
  Boosted: () => (
    <RewardFeatureCard
      title="Quests"
      icon={trophyIcon}
      coinsAmount={61_000}
      isAnyBoosterActive
      boostText="Rewards doubled with Weekend Booster"
      boostIcon={<Icon image={lightning} size={18} color={customYellow} />}
    >
      {content}
    </RewardFeatureCard>
  ),
  // isExpired and showExpiredTag are independent: this card sets both, while the one with the long
  // title sets only the tag.
  Expired: () => (
    <RewardFeatureCard title="Limited Bonus" icon={trophyIcon} coinsAmount={3600} isExpired showExpiredTag>
      {content}
    </RewardFeatureCard>
  ),
  'Long words': () => (
    <RewardFeatureCard
      title="Spielzeitbelohnungsübersicht für Lieblingsspiele"
      icon={trophyIcon}
      coinsAmount={1_234_567}
      showExpiredTag
    />
  ),
  // The amount goes between the two descriptions, so the first ends with a space and the second
  // begins with one. The card passed as lockedContent repeats the title and the 27,000 coins,
  // which must be kept equal by hand.
  Locked: () => (
    <RewardFeatureLockedCard
      title="Daily Streaks"
      icon={<Icon image={lock} color={customYellow} />}
      descriptionBefore="Reach Bronze to earn up to "
      descriptionAfter=" coins"
      coinsAmount={27_000}
      highlightColor="custom-yellow"
      lockedContent={
        <RewardFeatureCard title="Daily Streaks" icon={<Icon image={fire} color={customYellow} />} coinsAmount={27_000}>
          {content}
        </RewardFeatureCard>
      }
    />
  ),
  'How it works': () => (
    <View style={{ gap: 8 }}>
      <SectionItem icon={<Icon image={joystick} color={primary} />}>{STEP}</SectionItem>
      <SectionItem>{STEP}</SectionItem>
    </View>
  ),
}
