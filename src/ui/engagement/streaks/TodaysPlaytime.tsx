import type { Streak } from '@/core/engagement'
import { appTheme } from '@/core/theme/appTheme'
import { StreakProgressBar, TextVariants } from '@/ui/kit'
import { formatProgressBarDesc, getTodaysTask } from '@/util/engagement/streaks'
import { SEC_TO_MS } from '@/util/timeTexts'

interface Props {
  streak: Streak
  /** Follows the times. */
  label?: string
}

/** How long the user has played today, and how long today's task asks for. */
export function TodaysPlaytime({ streak, label = '' }: Props) {
  const task = getTodaysTask(streak)
  const { progress, goal } = task?.progress ?? { progress: 0, goal: 0 }
  const times = task ? formatProgressBarDesc(progress * SEC_TO_MS, goal * SEC_TO_MS) : '/'
  return (
    <>
      <TextVariants.TitleSmall text={`${times} ${label}`.trim()} style={{ textAlign: 'left' }} />
      <StreakProgressBar progress={progress / goal} barStyle={{ backgroundColor: appTheme.colors.customYellow }} />
    </>
  )
}
