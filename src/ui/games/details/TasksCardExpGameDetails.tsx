/*
 * Splits the tasks of a game into a bonus card and a main card and puts them in order. Bonus
 * events are normalized against the wallet entries, joined with the sequential ones and handed to
 * buildGameDetailsDerivedData, which returns both lists and whether the bonuses are over. As an
 * observer, the component renders again when observable store data that it reads changes.
 */
import lightning from '@iconify-icons/ph/lightning-fill'
import listChecks from '@iconify-icons/ph/list-checks-fill'
import { observer } from 'mobx-react-lite'
import { QVEvents } from '@/core/analytics/QVEvents'
import { i18n } from '@/core/i18n/i18n'
import type { PartnerApp } from '@/core/partnerApp'
import { appTheme } from '@/core/theme/appTheme'
import { useDependencies } from '@/ui/hooks/useDependencies'
import { Icon } from '@/ui/kit'
import {
  getDerivedAdvancePlusEvents,
  getNormalizedAdvancePlusEvents,
  getShownBonusEvents,
} from '@/util/games/advancePlusEvents'
import { findTotalCoinsAmount } from '@/util/games/coinAmounts'
import { buildGameDetailsDerivedData } from '@/util/games/gameDetails'
import { RewardFeatureCard } from './RewardFeatureCard'
import { BonusTasksSectionV2, MainTasksSectionV2 } from './taskSectionsV2'
import { useBoostBanner } from './useBoostBanner'
import { useBoostedReward } from './useBoostedReward'

interface Props {
  app: PartnerApp
  isInstalled: boolean
  /** The campaign pays no more. */
  isExpired: boolean
}

const { colors } = appTheme

/** The tasks of a game. Those with a bonus come first, until all bonuses are over. */
export const TasksCardExpGameDetails = observer(({ app, isInstalled, isExpired }: Props) => {
  const { walletStore } = useDependencies()
  const { boost } = useBoostedReward(app, isInstalled)
  const banner = useBoostBanner(app)

  const { sequentialEvents } = getDerivedAdvancePlusEvents(app)
  const bonusEvents = getNormalizedAdvancePlusEvents(
    getShownBonusEvents(app),
    app.packageName,
    walletStore.entries,
    true,
  )
  const {
    boostedBonusEvents,
    mainTaskEvents,
    shouldPlaceMainTasksFirst: areBonusesOver,
  } = buildGameDetailsDerivedData({ app, mainEvents: [...bonusEvents, ...sequentialEvents], normalizedEvents: [] })
  // Has to come after the hooks above, since React needs the same hooks in the same order on each
  // render.
  if (!mainTaskEvents.length && !boostedBonusEvents.length) return null

  const cardShowEvent = isInstalled
    ? QVEvents.GAME_DETAILS_V2_TASKS_CARD_SHOW_INSTALLED
    : QVEvents.GAME_DETAILS_V2_TASKS_CARD_SHOW
  // Built once and placed at one of two spots below. The amount is the sum of timedCoins, so
  // bonuses of 300 and 200 show 500. It isn't passed through boost, unlike the main total.
  // dimChildren is off because a dim row in a dim card would come out at 0.5 × 0.5 = 0.25.
  const bonusCard = boostedBonusEvents.length > 0 && (
    <RewardFeatureCard
      title={i18n.t('LIMITED_BONUS')}
      icon={<Icon image={lightning} size={20} color={colors.customYellow} />}
      coinsAmount={boostedBonusEvents.reduce((total, { timedCoins }) => total + timedCoins, 0)}
      isExpired={areBonusesOver}
      dimChildren={false}
      cardShowEvent={cardShowEvent}
    >
      <BonusTasksSectionV2 events={boostedBonusEvents} isInstalled={isInstalled} isExpired={areBonusesOver} />
    </RewardFeatureCard>
  )
  // The two conditions exclude each other, so the bonus card appears once at most. The main card
  // follows the expiry of the campaign, the bonus card that of its bonuses.
  return (
    <>
      {!areBonusesOver && bonusCard}
      <RewardFeatureCard
        {...banner}
        title={i18n.t('MAIN_TASKS')}
        icon={<Icon image={listChecks} size={20} color={colors.primary} />}
        coinsAmount={boost(findTotalCoinsAmount(mainTaskEvents))}
        isExpired={isExpired}
        showExpiredTag={isExpired}
        cardShowEvent={cardShowEvent}
      >
        <MainTasksSectionV2
          events={mainTaskEvents}
          isInstalled={isInstalled}
          boost={boost}
          isCampaignExpired={isExpired}
        />
      </RewardFeatureCard>
      {areBonusesOver && bonusCard}
    </>
  )
})
