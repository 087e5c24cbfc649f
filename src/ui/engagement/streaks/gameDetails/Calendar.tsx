import checkCircle from '@iconify-icons/ph/check-circle-fill'
import { StyleSheet, View, type ViewStyle } from 'react-native'
import { MilestoneType, type Streak, type StreakTask } from '@/core/engagement'
import { appTheme } from '@/core/theme/appTheme'
import type { ColorName } from '@/core/theme/getThemeColor'
import { CoinAmountVariants, Icon, SnappyScrollView, TextVariants } from '@/ui/kit'
import { isToday, readInstant } from '@/util/dates'

const { colors, sizes } = appTheme

interface Props {
  streak: Streak
  interactable?: boolean
}

/** The days of a streak as small tiles, scrolled to today's. */
export const Calendar = ({ streak, interactable = true }: Props) => (
  <SnappyScrollView
    focusItemOnStart={streak.tasks.findIndex(isDueToday)}
    interactable={interactable}
    previewAnimation={interactable}
  >
    {streak.tasks.map(task => (
      <Day key={task.position} task={task} />
    ))}
  </SnappyScrollView>
)

function Day({ task }: { task: StreakTask }) {
  const [tile, color] = getLook(task)
  return (
    <View style={styles.day}>
      <View style={[styles.tile, tile]}>
        <TextVariants.TitleMedium text={String(task.position)} style={{ color }} />
        {task.completed && (
          <View style={styles.check}>
            <Icon image={checkCircle} size={16} color={colors.promo4Container} />
          </View>
        )}
      </View>
      <CoinAmountVariants.ExtraSmall coins={task.reward.value.amount ?? 0} isIconRight={false} />
    </View>
  )
}

const isDueToday = ({ day }: StreakTask) => isToday(readInstant(day))

/** The tile's style and the name of its number's colour. */
type Look = [ViewStyle, ColorName]

const MILESTONES: Partial<Record<string, Look>> = {
  [MilestoneType.Pink]: [{ backgroundColor: colors.promo1Fixed }, 'on-promo-1'],
  [MilestoneType.Blue]: [{ backgroundColor: colors.promo3 }, 'on-promo-3'],
  [MilestoneType.Orange]: [{ backgroundColor: colors.promo5Fixed }, 'on-promo-5'],
}

function getLook(task: StreakTask): Look {
  if (isDueToday(task)) return [{ backgroundColor: colors.promo5 }, 'on-promo-5']
  if (task.completed) return [{ borderWidth: 2, borderColor: colors.secondaryContainer }, 'secondary-container']
  if (task.isMilestone) return MILESTONES[task.milestoneType] ?? [{ backgroundColor: colors.promo4 }, 'on-promo-4']
  return [{ backgroundColor: colors.secondaryContainer }, 'on-secondary-container']
}

const styles = StyleSheet.create({
  day: { alignItems: 'center', gap: sizes.spacing1 },
  tile: {
    width: 40,
    height: 40,
    alignItems: 'center',
    justifyContent: 'center',
    marginHorizontal: sizes.spacing1,
    borderRadius: sizes.radius2,
  },
  check: { position: 'absolute', right: -2, bottom: -2 },
})
