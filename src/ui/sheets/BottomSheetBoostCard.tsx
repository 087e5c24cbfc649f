/*
 * Draws a boost as a row: its picture, its name and description, and its state at the end. The
 * card picks its colours by whether the boost is active and hands the text colour on to State,
 * which shows either a plain label or a countdown. The countdown keeps no timer of its own: it
 * formats the milliseconds it is given, so it moves on only when the parent passes new ones.
 */
import calendar from '@iconify-icons/ph/calendar-blank-fill'
import lightning from '@iconify-icons/ph/lightning-fill'
import { Image, StyleSheet, View } from 'react-native'
import { i18n } from '@/core/i18n/i18n'
import type { PartnerApp } from '@/core/partnerApp'
import { appTheme } from '@/core/theme/appTheme'
import type { ColorName } from '@/core/theme/getThemeColor'
import { Icon, Pictures, TextVariants } from '@/ui/kit'
import type { BoostItem } from '@/util/boosters/boostItems'
import { BOOST_TYPES, getCardColor, getDescriptionText, getText } from '@/util/boosters/boostTypes'
import { getPerGameBoosterAppColor, getPerGameBoosterAppIcon } from '@/util/boosters/topGames'
import { secondsToTime } from '@/util/timeTexts'

const { colors, sizes } = appTheme

interface Props {
  data: BoostItem
  /** The game whose boost it may be. */
  activeBoosterApp: PartnerApp | null
}

/** One boost in the list of all. */
export function BottomSheetBoostCard({ data, activeBoosterApp }: Props) {
  const { id, isActive } = data
  // Only the first of the game's colours is used. Without a game the package name is undefined,
  // and the lookup is made all the same.
  const [gameColor] = getPerGameBoosterAppColor(activeBoosterApp?.packageName)
  // The same colour in two forms: texts take its name in the theme, icons its value. Change both
  // together.
  const color = isActive ? 'onPromo3' : 'on-secondary-surface'
  const iconColor = isActive ? colors.onPromo3 : colors.onSecondarySurface
  // An inactive boost's picture is drawn at half opacity, but a game's logo is not: for it only
  // the card's colour and the texts change.
  return (
    <View style={[styles.card, { backgroundColor: getCardColor(id, isActive, appTheme, gameColor) }]}>
      {id === BOOST_TYPES.GAME ? (
        <Image source={getPerGameBoosterAppIcon(activeBoosterApp?.packageName)} style={styles.logo} />
      ) : (
        <View style={!isActive && styles.inactive}>
          <Icon image={PICTURES[id]} size={32} />
        </View>
      )}
      <View style={styles.texts}>
        <View style={styles.line}>
          <View style={styles.title}>
            <TextVariants.LabelLarge text={getText(id, activeBoosterApp)} numberOfLines={1} style={{ color }} />
          </View>
          <Icon image={lightning} size={16} color={iconColor} />
        </View>
        <View style={styles.line}>
          <Icon image={calendar} size={16} color={iconColor} />
          <View style={styles.title}>
            <TextVariants.BodySmall text={getDescriptionText(id)} numberOfLines={1} style={{ color }} />
          </View>
        </View>
      </View>
      <State data={data} color={color} />
    </View>
  )
}

/**
 * Shows one of three states: the time left of an active boost, the time until one on cooldown is
 * available again, or a label for one that is neither.
 */
function State({ data, color }: { data: BoostItem; color: ColorName }) {
  const { isActive, isOnCooldown, timeLeftMs, cooldownLeftMs } = data
  if (!isActive && !isOnCooldown) {
    return (
      <View style={[styles.pill, styles.outlined]}>
        <TextVariants.LabelSmall text={i18n.t('INACTIVE')} numberOfLines={1} style={{ color }} />
      </View>
    )
  }
  // Label and time are both chosen by isActive, so they always belong together, and an active
  // boost that is also on cooldown counts as active.
  return (
    <View style={styles.state}>
      <TextVariants.LabelSmall text={i18n.t(isActive ? 'ACTIVE_FOR' : 'AVAILABLE_IN')} style={{ color }} />
      <BottomSheetBoostCountDown timeLeftMs={isActive ? timeLeftMs : cooldownLeftMs} />
    </View>
  )
}

/** The two largest units are enough. */
export function BottomSheetBoostCountDown({ timeLeftMs }: { timeLeftMs: number }) {
  // The time comes in milliseconds and is formatted from seconds. Of a text such as '05:12:40' the
  // first two parts stay, '05:12'; a text with only two parts is kept whole.
  const time = secondsToTime(timeLeftMs / 1000)
    .split(':')
    .slice(0, 2)
    .join(':')
  return (
    <View style={[styles.pill, styles.time]}>
      <TextVariants.TitleSmall text={time} numberOfLines={1} style={{ color: 'on-primary-surface' }} />
    </View>
  )
}

/**
 * A boost of type GAME has no entry, because the card draws the game's own icon for it. Any other
 * new type needs a picture here. The card can use this constant although it is declared further
 * down, as it is read only when a card is drawn.
 */
const PICTURES = {
  [BOOST_TYPES.MEGA]: Pictures.comet,
  [BOOST_TYPES.WEEKEND]: Pictures.sun,
  [BOOST_TYPES.EVENING]: Pictures.moon,
}

/**
 * The pill's fixed width is shared by the label and the countdown, so it doesn't change with the
 * text inside. Titles may shrink, and with their single line a long name is cut short before it
 * can push the icon or the state out of the card.
 */
const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: sizes.spacing2,
    height: 68,
    paddingHorizontal: sizes.spacing3,
    borderRadius: sizes.radius3,
  },
  logo: { width: 32, height: 32, borderRadius: sizes.radius2 },
  inactive: { opacity: 0.5 },
  texts: { flex: 1, gap: sizes.spacing1 },
  line: { flexDirection: 'row', alignItems: 'center', gap: sizes.spacing1 },
  title: { flexShrink: 1 },
  state: { alignItems: 'center', gap: sizes.spacing1 },
  pill: {
    width: 68,
    alignItems: 'center',
    paddingVertical: sizes.spacing1,
    borderRadius: sizes.radiusCircle,
  },
  outlined: { borderWidth: 1, borderColor: colors.onSecondarySurface },
  time: { backgroundColor: colors.primarySurface },
})
