/*
 * Draws the minutes of each day as a pair of bars, with a scale at the right and a tooltip for the
 * bar that was pressed. The layers share one geometry: base is the y of the zero line, and
 * heightOf turns minutes into the distance above it. Lines and bars are SVG, while the scale, the
 * names of the days and the press areas are views laid over it. The id of the pressed bar is the
 * one piece of state, and colour and tooltip both follow from it.
 */
import { useState } from 'react'
import { Pressable, StyleSheet, useWindowDimensions, View } from 'react-native'
import { Line, Svg } from 'react-native-svg'
import { getLocale, i18n } from '@/core/i18n/i18n'
import { appTheme } from '@/core/theme/appTheme'
import { TextVariants } from '@/ui/kit'
import { withOpacity } from '@/util/colors'
import { addDays } from '@/util/dates'
import type { DayUsage } from '../../domain/rules/weeklyUsage'
import { BarTooltip, TOOLTIP_HEIGHT } from './BarTooltip'
import { GrowingBar } from './GrowingBar'

const { colors } = appTheme

/** Of the screen and of the card, on both sides. */
const SIDES = 64
const MARGIN = 6
/**
 * Half of it goes to each side of a day's two bars, so neighbouring pairs stand 14 apart.
 */
const DAY_GAP = 14
const BAR_GAP = 2
const HIGHEST_BAR = 170
/** Above the names of the days. */
const DAYS_GAP = 8

const formatMinutes = (minutes: number) => i18n.t('VANTREL_WEEKLY_USAGE_CHART_TOOLTIP', { minutes })

/** Two bars a day, for special games and for the user's own. Each tells its minutes when it is pressed. */
export function UsageBars({ data }: { data: readonly DayUsage[] }) {
  // Holds one id at a time, so a second bar takes the tooltip from the first. Pressing the same
  // bar again closes it.
  const [pressed, setPressed] = useState<string>()
  const { width: windowWidth, fontScale } = useWindowDimensions()
  const marksWidth = 40 * fontScale
  const lineHeight = 16 * fontScale
  // The scale is drawn outside this width, at a negative right offset, so its room is taken off
  // here. A window of 390 at font scale 1 leaves 390 - 64 - 40 = 286.
  const width = windowWidth - SIDES - marksWidth
  // Above the highest bar there is room for its tooltip.
  const base = TOOLTIP_HEIGHT * fontScale + 16 + HIGHEST_BAR
  // Needs at least one day. With a width of 286 and seven days, a day gets 274 / 7, about 39.1,
  // and each bar (39.1 - 14 - 2) / 2, about 11.6.
  const dayWidth = (width - 2 * MARGIN) / data.length
  const barWidth = (dayWidth - DAY_GAP - BAR_GAP) / 2

  // One maximum for both kinds of games, so that their bars can be compared.
  const highest = Math.max(...data.flatMap(({ specialGames, regularGames }) => [specialGames, regularGames]))
  // The 1 keeps a week without play from dividing 0 by 0. With a highest of 88, 44 minutes become
  // 85 of the 170.
  const heightOf = (minutes: number) => (minutes / Math.max(highest, 1)) * HIGHEST_BAR
  // The minutes serve as React keys, so the Set drops doubles: 88 gives 88, 44 and 0, while 1
  // gives 1 and 0, and 0 gives a single line.
  const marks = [...new Set([highest, Math.round(highest / 2), 0])]
  const days = data.map(({ day, specialGames, regularGames }) => {
    const x = MARGIN + day * dayWidth + DAY_GAP / 2
    // The last day is today: of seven, day 6 gives an offset of 0 and day 0 one of -6. The short
    // name is also the key of its column and part of the spoken label, as narrow letters can
    // repeat within a week.
    const nameAs = (weekday: 'short' | 'narrow') =>
      addDays(new Date(), day - data.length + 1).toLocaleDateString(getLocale(), { weekday })
    return {
      name: nameAs('short'),
      label: nameAs(dayWidth < 30 * fontScale ? 'narrow' : 'short'),
      bars: [
        { id: `special ${day}`, x, minutes: specialGames, isSpecial: true },
        { id: `regular ${day}`, x: x + barWidth + BAR_GAP, minutes: regularGames, isSpecial: false },
      ],
    }
  })
  const bars = days.flatMap(day => day.bars)
  // Looked up at each render, so an open tooltip follows new data for the same bar.
  const pressedBar = bars.find(({ id }) => id === pressed)

  // The SVG is one unit higher than base, to hold the zero line, which is drawn at base + 0.5. The
  // row of days is pulled up by that same base + 1, so its press areas cover the bars; change the
  // two together. Each area has the full height, so a day with 0 minutes can be pressed too. A
  // scale label is raised by half a line to centre it on its mark: at font scale 1 the 0 starts 16
  // from the bottom and has its middle at 24, the 8 of the gap and the 16 of the day's name.
  return (
    <View style={{ width }}>
      <Svg width={width} height={base + 1}>
        {marks.map(minutes => (
          <Line
            key={minutes}
            x2={width}
            y1={base - heightOf(minutes) + 0.5}
            y2={base - heightOf(minutes) + 0.5}
            stroke={withOpacity(colors.onPrimarySurface, 0.1)}
            strokeDasharray={minutes ? '2 3' : undefined}
          />
        ))}
        {bars.map(({ id, x, minutes, isSpecial }) => (
          <GrowingBar
            key={id}
            x={x}
            base={base}
            width={barWidth}
            height={heightOf(minutes)}
            color={colors[`${isSpecial ? 'primary' : 'secondary'}${id === pressed ? 80 : ''}`]}
          />
        ))}
      </Svg>
      {marks.map(minutes => (
        <View
          key={minutes}
          style={[
            styles.mark,
            { right: -marksWidth, width: marksWidth, bottom: DAYS_GAP + lineHeight / 2 + heightOf(minutes) },
          ]}
        >
          <AxisText text={minutes + i18n.t('MINUTE_SHORT')} />
        </View>
      ))}
      <View style={[styles.days, { marginTop: -base - 1 }]}>
        {days.map(({ name, label, bars }) => (
          <View key={name} style={styles.day}>
            <View style={[styles.columns, { height: base }]}>
              {bars.map(({ id, minutes, isSpecial }) => (
                <Pressable
                  key={id}
                  role="button"
                  aria-label={`${name}, ${i18n.t(isSpecial ? 'VANTREL_WEEKLY_SPECIAL_GAMES' : 'VANTREL_WEEKLY_REGULAR_GAMES')}, ${formatMinutes(minutes)}`}
                  style={styles.column}
                  onPress={() => setPressed(id === pressed ? undefined : id)}
                />
              ))}
            </View>
            <AxisText text={label} />
          </View>
        ))}
      </View>
      {pressedBar && (
        <BarTooltip
          text={formatMinutes(pressedBar.minutes)}
          color={pressedBar.isSpecial ? colors.primary : colors.secondary}
          x={pressedBar.x + barWidth / 2}
          y={base - heightOf(pressedBar.minutes)}
          chartWidth={width}
        />
      )}
    </View>
  )
}

const AxisText = ({ text }: { text: string }) => (
  <TextVariants.BodySmall
    text={text}
    numberOfLines={1}
    style={{ color: 'on-primary-surface', opacity: 0.4, textAlign: 'center' }}
  />
)

const styles = StyleSheet.create({
  mark: { position: 'absolute' },
  days: { flexDirection: 'row', paddingHorizontal: MARGIN },
  day: { flex: 1, gap: DAYS_GAP },
  columns: { flexDirection: 'row' },
  column: { flex: 1 },
})
