import checkCircle from '@iconify-icons/ph/check-circle-fill'
import { StyleSheet, View } from 'react-native'
import { getLocale, i18n } from '@/core/i18n/i18n'
import type { PartnerApp } from '@/core/partnerApp'
import { appTheme } from '@/core/theme/appTheme'
import { Icon, Mark, Pictures, TextVariants } from '@/ui/kit'
import { groupDigits } from '@/util/numbers'
import { getPlaytimeMilestones } from '../../domain/rules/playtimeMilestones'
import { CoinsWithMoney } from '../CoinsWithMoney'

/** What a minute of play pays. */
export const PlaytimeQuickWinCard = ({ coinsPerMinute }: { coinsPerMinute: number }) => (
  <View style={styles.quickWin}>
    <View aria-hidden style={styles.leaf}>
      <Icon image={Mark} size={136} color={colors.primary20} />
    </View>
    <View style={styles.words}>
      <TextVariants.LabelMedium
        text={i18n.t('GAME_DETAILS_PLAYTIME_QUICK_WIN')}
        style={{ color: 'primaryFixedVariant' }}
      />
      <TextVariants.TitleMedium
        text={i18n.t('GAME_DETAILS_PLAYTIME_PER_MINUTE', { coins: groupDigits(coinsPerMinute, getLocale()) })}
        style={{ textAlign: 'left' }}
      />
      <TextVariants.BodySmall text={i18n.t('GAME_DETAILS_PLAYTIME_MORE_PLAY_MORE_EARN')} />
    </View>
    <View style={styles.picture}>
      <Icon image={Pictures.quickWin} size={92} />
    </View>
  </View>
)

interface MilestonesProps {
  app: PartnerApp
  getCurrencyText: (coins: number) => string
}

/** What the game has paid in all after some hours of play. */
export function PlaytimeMilestonesSection({ app, getCurrencyText }: MilestonesProps) {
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

const getTitle = (minutes: number) =>
  minutes < 60
    ? i18n.t('GAME_DETAILS_PLAYTIME_MILESTONE_MIN', { count: minutes })
    : i18n.t('GAME_DETAILS_PLAYTIME_MILESTONE_HOURS', { count: minutes / 60 })

const { colors, sizes } = appTheme

const styles = StyleSheet.create({
  quickWin: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: sizes.spacing2,
    paddingVertical: 14,
    paddingHorizontal: sizes.spacing4,
    borderRadius: sizes.radius4,
    backgroundColor: colors.primary0,
    overflow: 'hidden',
  },
  leaf: { position: 'absolute', right: -14, top: -8 },
  words: { flex: 1, gap: sizes.spacing1 },
  // It has air above and below.
  picture: { marginVertical: -4 },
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
