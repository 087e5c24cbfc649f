import fire from '@iconify-icons/ph/fire-fill'
import lock from '@iconify-icons/ph/lock-fill'
import { observer } from 'mobx-react-lite'
import { useState } from 'react'
import { QVEvents } from '@/core/analytics/QVEvents'
import { STREAKS_ENABLED } from '@/core/experiments'
import { i18n } from '@/core/i18n/i18n'
import type { PartnerApp } from '@/core/partnerApp'
import { appTheme } from '@/core/theme/appTheme'
import { RewardFeatureCard } from '@/ui/games/details/RewardFeatureCard'
import { RewardFeatureLockedCard } from '@/ui/games/details/RewardFeatureLockedCard'
import { useAppState } from '@/ui/hooks/useAppState'
import { useDependencies } from '@/ui/hooks/useDependencies'
import { useStreaks } from '@/ui/hooks/useStreaks'
import { CardShimmerView, Icon } from '@/ui/kit'
import { dummyStreak } from '@/util/engagement/demonstrationStreak'
import { getCoinName } from '@/util/payout/coinValue'
import { splitHighlightTranslation } from '@/util/texts'
import { formatGoalDuration } from '@/util/timeTexts'
import { Content } from './Content'

const { colors, sizes } = appTheme

interface Props {
  app: PartnerApp
  isInstalled?: boolean
}

/** The streak that the user has with a game, or what one would pay. Nothing when there is no room for another. */
export const StreakGameDetailsCard = observer(({ app, isInstalled = false }: Props) => {
  const { featureFlagStore, streakStore } = useDependencies()
  const { initStreaks } = useStreaks()
  const [example] = useState(dummyStreak)
  useAppState({ onStart: initStreaks, onForeground: initStreaks })

  const { isStreaksUnlocked } = streakStore
  const streak = streakStore.getStreakForApp(app.packageName)
  const frame = {
    title: i18n.t('GAME_DETAILS_STREAKS_TITLE'),
    icon: <Icon image={isStreaksUnlocked ? fire : lock} size={20} color={colors.customYellow} />,
    cardShowEvent: isInstalled
      ? QVEvents.GAME_DETAILS_V2_STREAKS_CARD_SHOW_INSTALLED
      : QVEvents.GAME_DETAILS_V2_STREAKS_CARD_SHOW,
  }

  if (!streakStore.hasLoadedStreaksThisSession) {
    // For users outside the experiment no streaks are ever loaded.
    return featureFlagStore.is(STREAKS_ENABLED) && <CardShimmerView isLoading style={SHIMMER} />
  }
  if (isStreaksUnlocked && streak) {
    return (
      <RewardFeatureCard {...frame} coinsAmount={streakStore.getRemainingCoins(app.packageName)}>
        <Content streak={streak} />
      </RewardFeatureCard>
    )
  }
  if (isStreaksUnlocked && streakStore.freeStreakSlots === 0) return null

  const [descriptionBefore, descriptionHighlight, descriptionAfter] = splitHighlightTranslation(
    i18n.t(isStreaksUnlocked ? 'GAME_DETAILS_STREAKS_PREVIEW' : 'GAME_DETAILS_STREAKS_LOCKED', {
      time: formatGoalDuration(example.tasks[0].progress.goal),
      amount: streakStore.getPredictedCoinsPerWeek(app),
      coinname: getCoinName(),
    }),
  )
  return (
    <RewardFeatureLockedCard
      {...frame}
      {...{ descriptionBefore, descriptionHighlight, descriptionAfter }}
      coinsAmount={streakStore.getPredictedTotalCoins(app)}
      highlightColor="custom-yellow"
      lockedContent={<Content streak={example} interactable={false} />}
    />
  )
})

const SHIMMER = { width: '100%', height: 150, marginTop: sizes.spacing4 } as const
