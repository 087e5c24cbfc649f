/*
 * Shows what a minute of play pays, how long to play until the next reward, and the multipliers of
 * the game. Tasks decides whether the card applies and hands the seconds left in the level to
 * Rate. Rate looks for the running multiplier, works out the raised rate and the time it still
 * lasts, and draws the banner and a row of tiles. Before installation the same path runs without a
 * countdown, a banner or a raised rate.
 */
import joystick from '@iconify-icons/ph/game-controller-fill'
import wand from '@iconify-icons/ph/magic-wand-fill'
import rocket from '@iconify-icons/ph/rocket-fill'
import { ScrollView, StyleSheet, View } from 'react-native'
import { i18n } from '@/core/i18n/i18n'
import { CAMPAIGN_TYPE_PLAYTIME, type PartnerApp } from '@/core/partnerApp'
import { appTheme } from '@/core/theme/appTheme'
import { usePlaytimeLevelStatus } from '@/ui/hooks/usePlaytimeLevelStatus'
import { CoinAmountVariants, DashedLine, Icon, TextVariants } from '@/ui/kit'
import { withOpacity } from '@/util/colors'
import {
  getActiveEvent,
  getMultiplierEvents,
  getTimeUntilEventExpires,
  isUnifiedApp,
} from '@/util/games/multiplierEvents'
import { getNextRewardLevelFromConfig } from '@/util/games/rewardLevels'
import { secondsToTimeHHMMSS } from '@/util/timeTexts'
import { EventItem } from './EventItem'

interface Props {
  app: PartnerApp
  isInstalled: boolean
}

const { colors, sizes } = appTheme

/**
 * The rate of a playtime game and the multipliers that raise it. Its times don't tick: only play uses them up. Those
 * that the game doesn't say aren't shown.
 */
export function Tasks({ app, isInstalled }: Props) {
  // Has to stay above the early return, because React needs the same hooks to run in each render.
  const { remainingSecondsToNextLevel } = usePlaytimeLevelStatus(app)
  if (app.campaignType !== CAMPAIGN_TYPE_PLAYTIME || !isUnifiedApp(app)) return null
  return (
    <View style={styles.frame}>
      {isInstalled && remainingSecondsToNextLevel > 0 && (
        <View style={styles.next}>
          <Icon image={joystick} size={16} />
          <TextVariants.BodyExtraSmall
            text={`${i18n.t('UNIFIED_PLAYTIME_KEEP_PLAYING')} ${secondsToTimeHHMMSS(remainingSecondsToNextLevel)}`}
            style={{ color: 'on-secondary-surface' }}
          />
        </View>
      )}
      <View style={styles.card}>
        <Rate app={app} isInstalled={isInstalled} secondsToNextLevel={remainingSecondsToNextLevel} />
      </View>
    </View>
  )
}

/**
 * For a plain rate of 4 coins and an active event of 250 percent, this shows 4 struck through,
 * then 12, and the banner with 3x.
 */
function Rate({ app, isInstalled, secondsToNextLevel }: Props & { secondsToNextLevel: number }) {
  const events = getMultiplierEvents(app)
  // Before installation no event counts as active, so the factor stays 1 and the multipliers are
  // seen only in the tiles.
  const activeEvent = isInstalled ? getActiveEvent(events) : null
  // Rounded to a whole number, which both the banner and the raised rate use, so the two agree
  // with each other.
  const factor = activeEvent ? Math.round(activeEvent.multiplierFactorPercentage / 100) : 1
  // The value of the first entry is taken as the base rate. An empty list gives 0, which hides the
  // rate line with its divider and the coins in the tiles.
  const coins = app.rewardConfig[0]?.value ?? 0
  const nextLevel = getNextRewardLevelFromConfig(app.rewardConfig)
  // Without a next level there is nothing to measure the time against, and 0 makes the banner
  // appear without one. In a single level with 90,000 seconds to go, an event that lasts one level
  // has those 90,000 seconds left.
  const boostSeconds = nextLevel
    ? getTimeUntilEventExpires(activeEvent, app.rewardConfig, secondsToNextLevel, nextLevel)
    : 0
  return (
    <>
      {coins > 0 && (
        <>
          <View style={styles.line}>
            <View style={styles.words}>
              <TextVariants.TitleMedium text={i18n.t('UNIFIED_PLAYTIME_PER_MIN_REWARD')} style={TITLE} />
            </View>
            {activeEvent && <CoinAmountVariants.BodyMedium coins={coins} isIconRight={false} state="strikethrough" />}
            <CoinAmountVariants.Large coins={coins * factor} isIconRight={false} textColor="on-secondary-surface" />
          </View>
          <DashedLine color={withOpacity(colors.onPrimaryContainer, 0.2)} />
        </>
      )}
      <View style={styles.line}>
        <Icon image={wand} color={colors.promo5} />
        <TextVariants.TitleMedium text={i18n.t('UNIFIED_PLAYTIME_BOOST')} style={TITLE} />
      </View>
      {activeEvent && <ActiveBoost factor={factor} seconds={boostSeconds} />}
      <ScrollView
        horizontal
        nestedScrollEnabled
        showsHorizontalScrollIndicator={false}
        style={styles.events}
        contentContainerStyle={styles.tiles}
      >
        {events.map((event, index) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: two events may have the same name
          <EventItem key={`${event.eventName}${index}`} event={event} coinsForLevelOne={coins} />
        ))}
      </ScrollView>
    </>
  )
}

/**
 * At 0 seconds both the prompt to go on playing and the line with the time disappear, leaving the
 * factor alone.
 */
const ActiveBoost = ({ factor, seconds }: { factor: number; seconds: number }) => (
  <>
    {seconds > 0 && <TextVariants.BodySmall text={i18n.t('UNIFIED_PLAYTIME_CONTINUE_PLAYING')} />}
    <View style={styles.boost}>
      <View style={styles.banner}>
        <TextVariants.HeadlineSmallHighlight
          text={`${factor}x ${i18n.t('UNIFIED_PLAYTIME_BOOST_ACTIVE')}`}
          style={{ color: 'primary-surface', textAlign: 'center' }}
        />
      </View>
      {seconds > 0 && (
        <View style={[styles.line, styles.time]}>
          <Icon image={rocket} color={colors.primarySurface} />
          <View style={styles.words}>
            <TextVariants.TitleSmall
              text={i18n.t('UNIFIED_PLAYTIME_ACTIVE_FOR')}
              style={{ color: 'primary-surface', textAlign: 'left' }}
            />
          </View>
          <TextVariants.TitleMedium text={secondsToTimeHHMMSS(seconds)} style={{ color: 'primary-surface' }} />
        </View>
      )}
    </View>
  </>
)

/**
 * The const assertion keeps the literal types; widened to string, the values would no longer fit a
 * style's textAlign.
 */
const TITLE = { color: 'on-secondary-surface', textAlign: 'left' } as const

/**
 * The negative margin of events cancels the padding of card, and tiles adds the same amount again
 * so that the first tile lines up with the text above. All three have to change together. The
 * hidden overflow of boost clips the banner to the rounded corners.
 */
const styles = StyleSheet.create({
  frame: { marginTop: sizes.spacing4, borderRadius: sizes.radius3, backgroundColor: colors.secondaryContainer },
  next: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: sizes.spacing2,
    padding: sizes.spacing1,
  },
  card: {
    gap: sizes.spacing3,
    padding: sizes.spacing4,
    borderRadius: sizes.radius3,
    backgroundColor: colors.secondarySurface,
  },
  line: { flexDirection: 'row', alignItems: 'center', gap: sizes.spacing2 },
  words: { flex: 1 },
  boost: { borderRadius: sizes.radius3, backgroundColor: colors.promo5, overflow: 'hidden' },
  banner: { padding: sizes.spacing3, backgroundColor: colors.promo5Container },
  time: { padding: sizes.spacing3 },
  // The tiles run out to the card's edges.
  events: { maxHeight: 300, marginHorizontal: -sizes.spacing4 },
  tiles: { gap: sizes.spacing1, paddingHorizontal: sizes.spacing4 },
})
