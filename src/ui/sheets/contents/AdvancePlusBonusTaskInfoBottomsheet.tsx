/*
 * Takes a boosted task from the sheet's payload, counts its remaining time down and shows the
 * colour, title and text that fit its state. The component only does the layout; describe picks
 * the state and returns all three together, so that they can't contradict each other. The
 * countdown is turned into text before describe is called, since some of the titles contain it.
 */
import timer from '@iconify-icons/ph/timer-fill'
import { View } from 'react-native'
import { QVEvents } from '@/core/analytics/QVEvents'
import { i18n } from '@/core/i18n/i18n'
import { appTheme } from '@/core/theme/appTheme'
import type { BoostedTaskInfo } from '@/state/BottomSheetStore'
import { useCountdown } from '@/ui/hooks/useCountdown'
import { useDependencies } from '@/ui/hooks/useDependencies'
import { ButtonVariants, TextVariants } from '@/ui/kit'
import { getAppCurrency } from '@/util/currency'
import { isCompletedTask } from '@/util/games/tasks'
import { groupDigits } from '@/util/numbers'
import { secondsToTime } from '@/util/timeTexts'
import { BottomSheetVariants } from '../BottomSheetVariants'
import { SheetSymbol } from '../SheetSymbol'
import { sheetContent } from '../sheetContent'

const { colors, sizes } = appTheme

/** Says how much longer a task of a game pays a bonus, and how much. */
export const AdvancePlusBonusTaskInfoBottomsheet = sheetContent(() => {
  const { bottomSheetStore } = useDependencies()
  const task = bottomSheetStore.bottomSheetPayload?.boostedTask
  // Called without a condition, with undefined for both arguments when there is no task, because a
  // hook has to run on each render.
  const time = secondsToTime(useCountdown(task?.timeLeftInS, task?.isAppInstalled))
  const { color, title, description } = describe(task, time)
  // Only the dim surface needs its own foreground; the other colours that describe can return
  // share onPrimary. Symbol and button both use the result, so a new colour in describe must be
  // readable with one of the two.
  const onColor = color === colors.dimSurface ? colors.onDimSurface : colors.onPrimary
  return (
    <BottomSheetVariants.InfoSmall
      showEvent={QVEvents.ADVANCE_PLUS_BONUS_TASK_INFO_BOTTOMSHEET_SHOW}
      backDropColor={color}
      iconComponent={<SheetSymbol image={timer} color={color} symbolColor={onColor} />}
      contentComponent={
        <View style={{ gap: sizes.spacing4 }}>
          <TextVariants.TitleMedium role="heading" text={title} />
          <TextVariants.BodyMedium text={description} style={{ textAlign: 'center' }} />
        </View>
      }
      buttonComponent={
        <ButtonVariants.FilledButton
          text={i18n.t('GOT_IT')}
          textVariant="titleMedium"
          color={color}
          textColor={onColor}
          showEvent={QVEvents.ADVANCE_PLUS_BONUS_TASK_INFO_CONFIRM_BUTTON_SHOW}
          clickEvent={QVEvents.ADVANCE_PLUS_BONUS_TASK_INFO_CONFIRM_BUTTON_CLICK}
          onPress={() => bottomSheetStore.collapse()}
        />
      }
    />
  )
})

/**
 * The order of the branches matters. Not installed comes first and also catches a missing task,
 * which lets the later branches read task without a check. Expired comes before active, so a task
 * that is both is shown as expired. An expired task that counts as completed falls through and
 * gets the active or the default text, with the time still in its title.
 */
function describe(task: BoostedTaskInfo | undefined, time: string) {
  const reward = task?.rewardAmount ?? 0
  // Coins are grouped for display here, 12000 as 12,000; without a task the reward counts as 0.
  const values = { action: task?.event.description ?? '', coins: groupDigits(reward), coinname: getAppCurrency() }
  if (!task?.isAppInstalled) {
    return {
      color: colors.dimSurface,
      title: i18n.t('ADV_PLUS_BONUS_TASK_INFO_BS_NOT_INSTALLED_TITLE', { time }),
      description: i18n.t('ADV_PLUS_BONUS_TASK_INFO_BS_NOT_INSTALLED_DESC', values),
    }
  }
  if (task.event.isBoostedEventExpired && !isCompletedTask(task.event)) {
    return {
      color: colors.error,
      title: i18n.t('ADV_PLUS_BONUS_TASK_INFO_BS_EXPIRED_TITLE'),
      description: i18n.t('ADV_PLUS_BONUS_TASK_INFO_BS_EXPIRED_DESC', values),
    }
  }
  if (task.isActiveTask) {
    return {
      color: colors.primary,
      title: i18n.t('ADV_PLUS_BONUS_TASK_INFO_BS_ACTIVE_TITLE', { time }),
      description: i18n.t('ADV_PLUS_BONUS_TASK_INFO_BS_ACTIVE_DESC', values),
    }
  }
  // Here the raw number takes the place of the grouped one, so 12000 appears without a separator.
  // The spread has to come first for this coins to win.
  return {
    color: colors.customYellow,
    title: i18n.t('ADV_PLUS_BONUS_TASK_INFO_BS_DEFAULT_TITLE', { time }),
    description: i18n.t('ADV_PLUS_BONUS_TASK_INFO_BS_DEFAULT_DESC', { ...values, coins: reward }),
  }
}
