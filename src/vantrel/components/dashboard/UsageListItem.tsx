/*
 * Puts the row of a game into a frame with a countdown when the game has a bonus, and gives back
 * the bare row when it hasn't. The expiry time becomes whole seconds, useCountdown runs them down,
 * and the header changes to an expired notice at 0. If the entry asks for an animation, a ring
 * plays once around the frame and then reports the entry to the owner.
 */
import lightningSlash from '@iconify-icons/ph/lightning-slash-fill'
import timer from '@iconify-icons/ph/timer-fill'
import { compareStructural } from 'mobx'
import { memo, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import Animated, { useAnimatedStyle } from 'react-native-reanimated'
import { i18n } from '@/core/i18n/i18n'
import { appTheme } from '@/core/theme/appTheme'
import { type ColorName, getThemeColor } from '@/core/theme/getThemeColor'
import { RemoteAnimation } from '@/platform/components/RemoteAnimation'
import { useCountdown } from '@/ui/hooks/useCountdown'
import { Icon, TextVariants } from '@/ui/kit'
import { formatBonusTime, isUrgentBonusTime } from '@/util/games/bonusTime'
import { getAnimationUrl } from '@/util/getAnimationUrl'
import type { DashboardEntry } from '../../domain/rules/dashboardEntries'
import { Item } from './Item'
import { useBonusBorderAnimation } from './useBonusBorderAnimation'

interface Props {
  item: DashboardEntry
  onPress: (entry: DashboardEntry) => void
  onBonusAnimationEnd: (entry: DashboardEntry) => void
}

/** A game, in a frame with the time that its next bonus has left. Its entry is made anew with each load. */
export const UsageListItem = memo(({ item, onPress, onBonusAnimationEnd }: Props) => {
  const secondsToBonusEnd = getSecondsUntil(item.bonusExpiresAt)
  // Zero means a bonus that has ended, which still gets its frame, while undefined means none. A
  // plain truth test would mix up the two.
  const hasBonus = secondsToBonusEnd !== undefined
  // Called before the early return, since hooks must run in the same order at each render.
  // hasBonus tells it whether there is something to count.
  const secondsLeft = useCountdown(secondsToBonusEnd, hasBonus)
  // Dims the user's own games that earned nothing; special games keep their numbers even at 0.
  const body = <Item item={item} isOpaque={item.earned === 0 && !item.isAdjoeGame} onPress={onPress} />
  if (!hasBonus) return body
  return (
    <View style={styles.frame}>
      {secondsLeft > 0 ? <BonusTime secondsLeft={secondsLeft} /> : <BonusExpired />}
      {body}
      {item.bonusAnimation && (
        <BonusBorder
          color={item.bonusAnimation === 'red' ? colors.error50 : colors.primary}
          onEnd={() => onBonusAnimationEnd(item)}
        />
      )}
    </View>
  )
}, compareStructural)

/**
 * An unreadable time makes an invalid Date, whose NaN turns into undefined. Past times are held at
 * 0, and parts of a second are cut off: 1999 ms left give 1.
 */
function getSecondsUntil(time?: string): number | undefined {
  const milliseconds = new Date(time ?? '').getTime() - Date.now()
  return Number.isNaN(milliseconds) ? undefined : Math.max(0, Math.floor(milliseconds / 1000))
}

function BonusTime({ secondsLeft }: { secondsLeft: number }) {
  // A name from the theme, not a colour value: the text takes it as it is, the icon needs it
  // resolved first.
  const color = getColorOfTime(secondsLeft)
  return (
    <View style={styles.header}>
      <View style={styles.hint}>
        <RemoteAnimation
          address={getAnimationUrl('extra_bonus_lightning')}
          colors={{ Bolt: colors.customYellow }}
          style={styles.lightning}
        />
        <View style={styles.words}>
          <TextVariants.BodySmall text={i18n.t('NEXT_TIME_LIMITED_EXPIRES_IN')} style={{ textAlign: 'center' }} />
        </View>
      </View>
      <View style={styles.time}>
        <Icon image={timer} size={16} color={getThemeColor(colors, color)} />
        <TextVariants.BodySmall text={formatBonusTime(secondsLeft)} style={{ color, textAlign: 'center' }} />
      </View>
    </View>
  )
}

const TWO_DAYS = 48 * 60 * 60

/**
 * The urgent check has to come first, because urgent times lie within two days as well. 129,600
 * seconds give error-50, 129,601 promo5 and 172,801 on-secondary-surface.
 */
function getColorOfTime(seconds: number): ColorName {
  if (isUrgentBonusTime(seconds)) return 'error-50'
  return seconds <= TWO_DAYS ? 'promo5' : 'on-secondary-surface'
}

const BonusExpired = () => (
  <View style={[styles.header, styles.expired]}>
    <View style={styles.hint}>
      <Icon image={lightningSlash} size={16} />
      <View style={styles.words}>
        <TextVariants.BodySmall text={i18n.t('BONUS_EVENT_EXPIRED')} style={{ textAlign: 'center' }} />
      </View>
    </View>
  </View>
)

/** A ring that grows out of the frame and goes back, once. */
function BonusBorder({ color, onEnd }: { color: string; onEnd: () => void }) {
  // Keeps the ring away once it has played, even if the entry still carries its bonusAnimation. A
  // ring that is mounted anew plays again.
  const [isOver, setIsOver] = useState(false)
  // Setting isOver also turns the animation off, as the hook gets !isOver as its active flag.
  const value = useBonusBorderAnimation(!isOver, () => {
    setIsOver(true)
    onEnd()
  })
  const ring = useAnimatedStyle(() => {
    // Offset and border width grow alike, so the inner edge of the ring stays on the edge of the
    // frame and the game isn't covered. Halfway, at 0.5, it reaches 1 above and below and 3 to the
    // sides; at its peak 2 and 6.
    const [height, width] = [2 * value.value, 6 * value.value]
    return {
      top: -height,
      bottom: -height,
      left: -width,
      right: -width,
      borderTopWidth: height,
      borderBottomWidth: height,
      borderLeftWidth: width,
      borderRightWidth: width,
    }
  })
  return isOver ? null : <Animated.View style={[styles.ring, { borderColor: color }, ring]} />
}

const { colors, sizes } = appTheme

/**
 * The ring lies over the whole frame, so without pointerEvents none it would catch the presses
 * meant for the game. The 6 added to its radius matches its greatest width at the sides.
 */
const styles = StyleSheet.create({
  frame: { borderRadius: sizes.radius3, backgroundColor: colors.dimSurface },
  header: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    alignContent: 'center',
    justifyContent: 'center',
    columnGap: 6,
    minHeight: 32,
    paddingVertical: 2,
    paddingHorizontal: sizes.spacing2,
  },
  hint: { flexDirection: 'row', alignItems: 'center', gap: 6, maxWidth: '100%' },
  words: { flexShrink: 1 },
  expired: { opacity: 0.7 },
  lightning: { width: 20, height: 20 },
  // As wide as its widest, so that the seconds don't move the header.
  time: { flexDirection: 'row', alignItems: 'center', gap: sizes.spacing1, minWidth: 72 },
  ring: { position: 'absolute', borderRadius: sizes.radius3 + 6, pointerEvents: 'none' },
})
