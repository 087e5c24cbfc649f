/*
 * Holds the pieces from which both cashback cards are built: an offer for users without a
 * purchase, and a status for those with one. Both begin with the same header. The status goes on
 * with the coins, then whatever the card passes as children, then a hint if nothing has been paid
 * yet. Nothing here calculates cashback; the flags and sums arrive ready in a CashbackView, and
 * the flags decide which rows appear.
 */
import hourglass from '@iconify-icons/ph/hourglass-medium-fill'
import info from '@iconify-icons/ph/info-fill'
import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { i18n } from '@/core/i18n/i18n'
import { appTheme } from '@/core/theme/appTheme'
import { type ColorName, getThemeColor } from '@/core/theme/getThemeColor'
import { CoinAmountVariants, DashedLine, Icon, StreakProgressBar, TextVariants } from '@/ui/kit'
import type { CashbackView } from '@/util/games/cashback'
import { groupDigits } from '@/util/numbers'

interface Words {
  title: string
  text: string
  /**
   * Left out, the texts get no colour of their own from here and keep that of the kit.
   */
  color?: ColorName
}

/** What the user could get, before their first purchase. */
export const CashbackOffer = ({ picture, ...words }: Words & { picture: ReactNode }) => (
  <View style={styles.offer}>
    <View style={styles.words}>
      <Header {...words} />
    </View>
    {picture}
  </View>
)

/**
 * Title, text and colour are passed on to the header untouched; the other props steer the coins
 * and the hint.
 */
interface StatusProps extends Words {
  cashback: CashbackView
  /** For a user to whom nothing has been paid yet. */
  hint: string
  /**
   * A colour name, as the hint text wants it; for the icon it is translated with getThemeColor, so
   * that both look the same.
   */
  hintColor?: ColorName
  /** Draws the coins that are on their way in grey. */
  isPendingDisabled?: boolean
  /** Stands below the coins. */
  children?: ReactNode
}

/** What has come of the user's purchases. */
export const CashbackStatus = ({
  cashback,
  hint,
  hintColor = 'tertiary-90',
  isPendingDisabled = false,
  children,
  ...words
}: StatusProps) => (
  <>
    <Header {...words} />
    <Coins cashback={cashback} isPendingDisabled={isPendingDisabled} />
    {children}
    {!cashback.hasAnyCompleted && (
      <View style={styles.hint}>
        <View style={styles.hintIcon}>
          <Icon image={info} size={12} color={getThemeColor(colors, hintColor)} />
        </View>
        <View style={styles.words}>
          <TextVariants.BodySmall text={hint} style={{ color: hintColor }} />
        </View>
      </View>
    )}
  </>
)

/**
 * Has no flex of its own. CashbackOffer wraps it in a box that takes the room left beside the
 * picture, while CashbackStatus lets it span the card.
 */
const Header = ({ title, text, color }: Words) => (
  <View style={styles.header}>
    <TextVariants.TitleMedium role="heading" text={title} style={{ color, textAlign: 'left' }} />
    <TextVariants.BodySmall text={text} style={{ color }} />
  </View>
)

/**
 * Rows for paid and pending coins appear independently of each other, the bar only with paid coins
 * below the limit. Both props are required here because CashbackStatus has filled in the default.
 * Paid coins are cut at the limit: 6,000 of 5,000 are shown as 5,000, without a bar. Pending coins
 * are dimmed beside paid ones unless they are drawn as disabled, so the two effects do not add up.
 */
function Coins({ cashback, isPendingDisabled }: Required<Pick<StatusProps, 'cashback' | 'isPendingDisabled'>>) {
  const { hasAnyCompleted, hasAnyPending, hasReachedLimit, coinsCompleted, coinsPending, coinsMax } = cashback
  return (
    <View style={styles.coins}>
      {hasAnyCompleted && (
        <View style={styles.row}>
          <TextVariants.LabelLarge text={i18n.t('IAP_CARD_YOUR_REWARD')} />
          <CoinAmountVariants.Medium coins={hasReachedLimit ? coinsMax : coinsCompleted} isIconRight={false} />
        </View>
      )}
      {hasAnyPending && (
        <View style={[styles.row, hasAnyCompleted && !isPendingDisabled && styles.dim]}>
          <TextVariants.LabelLarge text={i18n.t('IAP_CARD_ON_ITS_WAY')} />
          <CoinAmountVariants.Medium
            coins={coinsPending}
            isIconRight={false}
            state={isPendingDisabled ? 'disabled' : 'normal'}
          />
          <View style={styles.badge}>
            <Icon image={hourglass} size={12} color={colors.onCustomYellow} />
            <TextVariants.LabelSmall text={i18n.t('IAP_CARD_PENDING')} style={{ color: 'on-custom-yellow' }} />
          </View>
        </View>
      )}
      {hasAnyCompleted && !hasReachedLimit && <Progress coins={coinsCompleted} max={coinsMax} />}
    </View>
  )
}

/**
 * Relies on Coins to leave it out once the limit is reached, so that the share stays below 1:
 * 2,500 of 5,000 fill half of the bar. The numbers below mark its ends, the paid coins on the left
 * and the limit on the right.
 */
const Progress = ({ coins, max }: { coins: number; max: number }) => (
  <>
    <DashedLine color={colors.secondaryContainer} />
    <View>
      <StreakProgressBar progress={coins / max} style={styles.bar} bgStyle={styles.track} />
      <View style={styles.limits}>
        <TextVariants.TitleSmall text={groupDigits(coins)} />
        <TextVariants.TitleSmall text={groupDigits(max)} />
      </View>
    </View>
  </>
)

/**
 * Read by the styles below while the module loads, so it cannot move under them. The components
 * above reach it when they render.
 */
const { colors, sizes } = appTheme

/**
 * The words style serves offer and hint alike: its flex lets long texts wrap beside the picture or
 * the icon instead of pushing it out. The automatic margin of the badge moves it to the far end of
 * its row.
 */
const styles = StyleSheet.create({
  offer: { flexDirection: 'row', alignItems: 'center', gap: sizes.spacing3 },
  header: { gap: sizes.spacing1 },
  words: { flex: 1 },
  coins: {
    gap: sizes.spacing3,
    padding: sizes.spacing3,
    borderRadius: sizes.radius3,
    backgroundColor: colors.primaryContainer,
  },
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: sizes.spacing2 },
  dim: { opacity: 0.7 },
  badge: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: sizes.spacing1,
    marginStart: 'auto',
    paddingVertical: 2,
    paddingHorizontal: sizes.spacing2,
    borderRadius: sizes.radius2,
    backgroundColor: colors.customYellow,
  },
  bar: { height: 5, marginVertical: 0 },
  track: { backgroundColor: colors.dimSurface },
  limits: { flexDirection: 'row', justifyContent: 'space-between', marginTop: sizes.spacing1 },
  hint: { flexDirection: 'row', gap: sizes.spacing1 },
  hintIcon: { marginTop: 2 },
})
