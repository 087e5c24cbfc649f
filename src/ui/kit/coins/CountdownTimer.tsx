/*
 * Counts down to a moment in three boxes for hours, minutes and seconds. The time left is kept as
 * milliseconds in state, and an interval computes it afresh from the clock, so late ticks don't
 * add up to an error. The box follows from the chosen text component unless the caller passes its
 * own.
 */
import { type ReactNode, useEffect, useState } from 'react'
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { i18n } from '@/core/i18n/i18n'
import { type AppTheme, appTheme } from '@/core/theme/appTheme'
import { formatRemainingTime } from '@/util/timeTexts'
import { TextVariants } from '../texts/TextVariants'

type Words = (props: { text: string }) => ReactNode

interface Props {
  goal: Date
  textComponent?: Words
  /** Whatever it is, a colon stands between the fields. */
  separator?: unknown
  style?: StyleProp<ViewStyle>
  slotStyle?: StyleProp<ViewStyle>
}

const slot =
  (width: number, height: number) =>
  ({ colors, sizes }: AppTheme): ViewStyle => ({
    width,
    height,
    flexBasis: 60,
    justifyContent: 'center',
    padding: sizes.spacing2,
    borderRadius: sizes.radius2,
    backgroundColor: colors.secondarySurface,
  })

export const DefaultTitleMediumSlot = slot(48, 36)
export const DefaultTitleSmallSlot = slot(40, 32)

/**
 * Keyed by the component itself. A text component that isn't listed gets no box style, and a
 * `slotStyle` from the caller replaces the default as a whole.
 */
const DEFAULT_SLOTS = new Map<Words, ViewStyle>([
  [TextVariants.TitleMedium, DefaultTitleMediumSlot(appTheme)],
  [TextVariants.TitleSmall, DefaultTitleSmallSlot(appTheme)],
])

/** Hours, minutes and seconds until the goal; whole days aren't shown. */
export function CountdownTimer({
  goal,
  textComponent: Words = TextVariants.TitleMedium,
  separator,
  style,
  slotStyle = DEFAULT_SLOTS.get(Words),
}: Props) {
  // Computed for the first render only; a changed goal shows with the next tick, 800 ms later.
  const [remaining, setRemaining] = useState(() => timeUntil(goal))
  // The goal is compared by identity. A parent that makes a new Date on each render restarts the
  // interval each time, and if it renders more often than every 800 ms, no tick comes through.
  useEffect(() => {
    // More often than every second, so that none is skipped.
    const timer = setInterval(() => setRemaining(timeUntil(goal)), 800)
    return () => clearInterval(timer)
  }, [goal])

  const { hours, minutes, seconds } = formatRemainingTime(remaining)
  const colon = Boolean(separator) && <Words text=":" />
  return (
    <View style={[styles.row, style]}>
      <View style={slotStyle}>
        <Words text={hours + i18n.t('HOUR_SHORT')} />
      </View>
      {colon}
      <View style={slotStyle}>
        <Words text={minutes + i18n.t('MINUTE_SHORT')} />
      </View>
      {colon}
      <View style={slotStyle}>
        <Words text={seconds + i18n.t('SECOND_SHORT')} />
      </View>
    </View>
  )
}

/** Zero once the goal has passed. */
const timeUntil = (goal: Date) => Math.max(goal.getTime() - Date.now(), 0)

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', columnGap: appTheme.sizes.spacing1 },
})
