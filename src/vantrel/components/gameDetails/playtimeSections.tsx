/*
 * Draws the two playtime parts of a game's details: a card for the coins earned per minute, and a
 * grid of milestones. The grid passes the app's rewardConfig through getPlaytimeMilestones, titles
 * each result with getTitle and asks the caller's getCurrencyText for the money text beside its
 * coins. No state is kept here, so what shows follows from the props.
 */
import checkCircle from '@iconify-icons/ph/check-circle-fill'
import { StyleSheet, View } from 'react-native'
import { i18n } from '@/core/i18n/i18n'
import type { PartnerApp } from '@/core/partnerApp'
import { appTheme } from '@/core/theme/appTheme'
import { QuickWin } from '@/ui/games/details/QuickWin'
import { Icon, TextVariants } from '@/ui/kit'
import { getPlaytimeMilestones } from '../../domain/rules/playtimeMilestones'
import { CoinsWithMoney } from '../CoinsWithMoney'

/**
 * The wrapper rounds the corners and clips QuickWin to them; without the clip, a background drawn
 * by the child could show past the curve.
 */
export const PlaytimeQuickWinCard = ({ coinsPerMinute }: { coinsPerMinute: number }) => (
  <View style={styles.quickWin}>
    <QuickWin coinsPerMinute={coinsPerMinute} />
  </View>
)

interface MilestonesProps {
  app: PartnerApp
  getCurrencyText: (coins: number) => string
}

/** What the game has paid in all after some hours of play. */
export function PlaytimeMilestonesSection({ app, getCurrencyText }: MilestonesProps) {
  // A game without reward steps gets no section at all. Below, the seconds of a milestone are its
  // React key, so no two milestones may share the same time.
  if (!app.rewardConfig.length) return null
  return (
    <View style={styles.milestones}>
      {getPlaytimeMilestones(app.rewardConfig).map(({ seconds, coins, isCompleted }) => (
        <View key={seconds} style={styles.milestone}>
          <View style={styles.title}>
            {isCompleted && <Icon image={checkCircle} size={16} color={colors.primaryFixedVariant} />}
            <View style={styles.titleText}>
              <TextVariants.TitleSmall text={getTitle(seconds / 60)} />
            </View>
          </View>
          <View style={styles.amount}>
            <CoinsWithMoney coins={coins} currencyText={getCurrencyText(coins)} />
          </View>
        </View>
      ))}
    </View>
  )
}

/**
 * Takes minutes, while milestones count in seconds, so the caller divides by 60 first. 1800
 * seconds arrive as 30 and get the minutes text; 3600 arrive as 60, which is no longer below the
 * limit, and become 1 hour.
 */
const getTitle = (minutes: number) =>
  minutes < 60
    ? i18n.t('GAME_DETAILS_PLAYTIME_MILESTONE_MIN', { count: minutes })
    : i18n.t('GAME_DETAILS_PLAYTIME_MILESTONE_HOURS', { count: minutes / 60 })

const { colors, sizes } = appTheme

const styles = StyleSheet.create({
  quickWin: { borderRadius: sizes.radius4, overflow: 'hidden' },
  milestones: { flexDirection: 'row', flexWrap: 'wrap', gap: sizes.spacing2 },
  milestone: {
    // Three to a row.
    flexBasis: '30%',
    flexGrow: 1,
    alignItems: 'center',
    gap: sizes.spacing1,
    paddingVertical: sizes.spacing3,
    paddingHorizontal: sizes.spacing1,
    borderRadius: sizes.radius3,
    backgroundColor: colors.tertiarySurface,
  },
  // Takes what a longer title beside it needs, so that the amounts of a row are level.
  title: { flexGrow: 1, flexDirection: 'row', alignItems: 'center', gap: sizes.spacing1 },
  titleText: { flexShrink: 1 },
  // Coins without a worth are level with the others too.
  amount: { minHeight: 38 },
})
