import { useState } from 'react'
import { Pressable, StyleSheet, useWindowDimensions, View } from 'react-native'
import { Line, Svg } from 'react-native-svg'
import { getLocale, i18n } from '@/core/i18n/i18n'
import { appTheme } from '@/core/theme/appTheme'
import { TextVariants } from '@/ui/kit'
import { withOpacity } from '@/util/colors'
import { addDays } from '@/util/dates'
import type { DayUsage } from '../../domain/rules/weeklyUsage'
import { BarTooltip } from './BarTooltip'
import { GrowingBar } from './GrowingBar'

const { colors, sizes } = appTheme

/** What is beside the chart on the screen: margins and the column with the marks. */
const SIDES = 104
const MARKS_WIDTH = 40
const MARGIN = 6
const DAY_GAP = 14
const BAR_GAP = 2
/** Above the highest bar, for its tooltip. */
const HEAD = 44
const HIGHEST_BAR = 170
const BASE = HEAD + HIGHEST_BAR

const formatMinutes = (minutes: number) => i18n.t('VANTREL_WEEKLY_USAGE_CHART_TOOLTIP', { minutes })

/** Two bars a day, for special games and for the user's own. Each tells its minutes when it is pressed. */
export function UsageBars({ data }: { data: readonly DayUsage[] }) {
  const [pressed, setPressed] = useState<string>()
  const width = useWindowDimensions().width - SIDES
  const dayWidth = (width - 2 * MARGIN) / data.length
  const barWidth = (dayWidth - DAY_GAP - BAR_GAP) / 2

  const highest = Math.max(...data.flatMap(({ specialGames, regularGames }) => [specialGames, regularGames]))
  const heightOf = (minutes: number) => (minutes / Math.max(highest, 1)) * HIGHEST_BAR
  const marks = [...new Set([highest, Math.round(highest / 2), 0])]
  const days = data.map(({ day, specialGames, regularGames }) => {
    const x = MARGIN + day * dayWidth + DAY_GAP / 2
    return {
      name: addDays(new Date(), day - data.length + 1).toLocaleDateString(getLocale(), { weekday: 'short' }),
      bars: [
        { id: `special ${day}`, x, minutes: specialGames, isSpecial: true },
        { id: `regular ${day}`, x: x + barWidth + BAR_GAP, minutes: regularGames, isSpecial: false },
      ],
    }
  })
  const bars = days.flatMap(day => day.bars)
  const pressedBar = bars.find(({ id }) => id === pressed)

  return (
    <View style={{ width }}>
      <Svg width={width} height={BASE + 1}>
        {marks.map(minutes => (
          <Line
            key={minutes}
            x2={width}
            y1={BASE - heightOf(minutes) + 0.5}
            y2={BASE - heightOf(minutes) + 0.5}
            stroke={withOpacity(colors.onPrimarySurface, 0.1)}
            strokeDasharray={minutes ? '2 3' : undefined}
          />
        ))}
        {bars.map(({ id, x, minutes, isSpecial }) => (
          <GrowingBar
            key={id}
            x={x}
            base={BASE}
            width={barWidth}
            height={heightOf(minutes)}
            color={colors[`${isSpecial ? 'primary' : 'secondary'}${id === pressed ? 80 : ''}`]}
          />
        ))}
      </Svg>
      {marks.map(minutes => (
        <View key={minutes} style={[styles.mark, { bottom: styles.days.height - BASE + heightOf(minutes) - 8 }]}>
          <AxisText text={minutes + i18n.t('MINUTE_SHORT')} />
        </View>
      ))}
      <View style={styles.days}>
        {days.map(({ name, bars }) => (
          <View key={name} style={styles.day}>
            <View style={styles.columns}>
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
            <AxisText text={name} />
          </View>
        ))}
      </View>
      {pressedBar && (
        <BarTooltip
          text={formatMinutes(pressedBar.minutes)}
          color={pressedBar.isSpecial ? colors.primary : colors.secondary}
          x={pressedBar.x + barWidth / 2}
          y={BASE - heightOf(pressedBar.minutes)}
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
  mark: { position: 'absolute', right: -MARKS_WIDTH, width: MARKS_WIDTH },
  days: { flexDirection: 'row', height: BASE + sizes.spacing6, marginTop: -BASE - 1, paddingHorizontal: MARGIN },
  day: { flex: 1, gap: sizes.spacing2 },
  columns: { flexDirection: 'row', height: BASE },
  column: { flex: 1 },
})
