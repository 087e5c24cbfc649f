import check from '@iconify-icons/ph/check-bold'
import type { ReactNode } from 'react'
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { Path, Svg } from 'react-native-svg'
import { MilestoneType, type StreakTask } from '@/core/engagement'
import { appTheme } from '@/core/theme/appTheme'
import { AppIcons, CoinAmountVariants, Icon, TextVariants } from '@/ui/kit'
import { formatStreakDay } from '@/util/engagement/streaks'
import { groupDigits } from '@/util/numbers'

const { colors, sizes } = appTheme

interface Props {
  task: StreakTask
  style?: StyleProp<ViewStyle>
}

const getCoins = ({ reward }: StreakTask) => reward.value.amount
const getDay = ({ position }: StreakTask) => formatStreakDay(groupDigits(position))

/** Larger where the day pays something. */
const Tile = ({ task, style, children }: Props & { children: ReactNode }) => (
  <View style={[styles.tile, getCoins(task) > 0 && styles.payingTile, style]}>{children}</View>
)

export const LockedCard = ({ task, style }: Props) => (
  <Tile task={task} style={[styles.locked, style]}>
    <TextVariants.TitleSmall text={getDay(task)} style={QUIET} />
    {getCoins(task) > 0 && <CoinAmountVariants.Medium coins={getCoins(task)} isIconRight={false} state="disabled" />}
  </Tile>
)

export const CompletedCard = ({ task, style }: Props) => (
  <Tile task={task} style={[styles.completed, style]}>
    <TextVariants.BodySmall text={getDay(task)} style={QUIET} />
    <Icon image={check} size={20} color={colors.secondaryContainer} />
  </Tile>
)

export const ActiveCard = ({ task, style }: Props) => (
  <Tile task={task} style={[styles.active, style]}>
    <TextVariants.TitleSmall text={getDay(task)} style={{ color: 'on-custom-yellow' }} />
    {getCoins(task) > 0 && (
      <CoinAmountVariants.Medium coins={getCoins(task)} isIconRight={false} textColor="on-custom-yellow" />
    )}
  </Tile>
)

/** The colours of the seal and of the ribbon across it. */
const MILESTONE_COLORS: Partial<Record<string, [string, string]>> = {
  [MilestoneType.Pink]: [colors.promo1, colors.promo1Container],
  [MilestoneType.Blue]: [colors.promo3, colors.promo3Container],
  [MilestoneType.Orange]: [colors.promo5Fixed, colors.promo5Container],
}
const GREEN: [string, string] = [colors.promo4, colors.promo4Container]

export function MilestoneCard({ task, style }: Props) {
  const [seal, ribbon] = MILESTONE_COLORS[task.milestoneType] ?? GREEN
  return (
    <View style={[styles.milestone, style]}>
      <Svg width={96} height={100} viewBox="0 0 96 100" style={StyleSheet.absoluteFill}>
        <Path d={SEAL} fill={seal} />
        <Path d="M5 79h12v21H5l6-10zM91 79H79v21h12l-6-10z" fill={seal} />
        <Path d="M5 79h12v21H5l6-10zM91 79H79v21h12l-6-10z" fill="#000" opacity={0.25} />
        <Path d="M11 73h74v24H11z" fill={ribbon} />
      </Svg>
      {getCoins(task) > 0 && (
        <View style={styles.prize}>
          <Icon image={AppIcons.coinIconSvg} size={16} />
          <TextVariants.TitleMedium text={groupDigits(getCoins(task))} style={BLACK} />
        </View>
      )}
      <View style={styles.day}>
        <TextVariants.TitleExtraSmall text={getDay(task)} style={BLACK} />
      </View>
    </View>
  )
}

/** A disc with a soft, wavy edge. */
const SEAL = Array.from({ length: 96 }, (_, step) => {
  const angle = (step / 48) * Math.PI
  const radius = 41 + 2.5 * Math.cos(12 * angle)
  return `${step ? 'L' : 'M'}${(48 + radius * Math.cos(angle)).toFixed(1)} ${(44 + radius * Math.sin(angle)).toFixed(1)}`
}).join('')

const QUIET = { color: 'tertiary-80' } as const
const BLACK = { color: 'on-primary' } as const

const styles = StyleSheet.create({
  tile: {
    minWidth: 50,
    height: 50,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 2,
    borderRadius: sizes.radius3,
  },
  payingTile: { minWidth: 72, height: 72 },
  locked: { backgroundColor: colors.secondarySurface },
  completed: { borderWidth: 2, borderColor: colors.secondaryContainer },
  active: { backgroundColor: colors.customYellow },
  milestone: { width: 96, height: 100, alignItems: 'center' },
  prize: { flexDirection: 'row', alignItems: 'center', gap: 2, marginTop: 28 },
  day: { position: 'absolute', bottom: 7 },
})
