/*
 * Shows one sum for the completed tasks that the streak store still has to tell of. The summary is
 * read once when the sheet mounts, and the layout of the coin text then reports to the store that
 * it was shown. From there on the sheet lives on its own copy until a button collapses it. Without
 * a summary it renders GiveWay instead.
 */
import { useNavigation } from '@react-navigation/native'
import { useState } from 'react'
import { View } from 'react-native'
import { QVEvents } from '@/core/analytics/QVEvents'
import { i18n } from '@/core/i18n/i18n'
import { appTheme } from '@/core/theme/appTheme'
import { useDependencies } from '@/ui/hooks/useDependencies'
import { useStreaks } from '@/ui/hooks/useStreaks'
import { ButtonVariants, Spacer } from '@/ui/kit'
import { BottomSheetVariants } from '@/ui/sheets/BottomSheetVariants'
import { GiveWay } from '@/ui/sheets/GiveWay'
import { sheetContent } from '@/ui/sheets/sheetContent'
import { WonCoins } from '@/ui/sheets/WonCoins'
import { isVantrel } from '@/util/brand'
import { groupDigits } from '@/util/numbers'

const { colors, sizes } = appTheme

/** What the completed tasks of all streaks have paid. Once it shows, they count as told. */
export const DailyStreakTaskCompletedBottomSheet = sheetContent(() => {
  const { streakStore, bottomSheetStore } = useDependencies()
  const { openStreaks } = useStreaks()
  const navigation = useNavigation()
  // The function form makes React read the store at the first render only. Showing the sheet
  // clears the store's messages, so a read at each render would lose the sum while the user is
  // still looking at it.
  const [summary] = useState(() => streakStore.getNextStreakTaskCompletionBottomSheetData())
  // Asked for twice, there is nothing left to tell the second time.
  if (!summary) return <GiveWay />
  // Coins decide both the amount and the wording: 300 gives "+ 300" with the description that
  // speaks of a reward, while 0 gives an empty text and the description without one.
  const { totalReward: coins, consecutiveDays } = summary

  return (
    <BottomSheetVariants.PromoSmall
      showEvent={QVEvents.STREAKS_TASK_COMPLETED_BOTTOMSHEET_SHOW}
      backDropColor={colors.customYellow}
      iconComponent={
        <View onLayout={() => streakStore.onShownTasksCompletedBottomSheet()}>
          <WonCoins
            text={coins > 0 ? `+ ${coins}` : ''}
            color={colors.customYellow}
            variant="displayLarge"
            fontSize={70}
          />
        </View>
      }
      headline={i18n.t('STREAKS_TASK_COMPLETED_BS_TITLE')}
      description={i18n.t(
        coins > 0 ? 'STREAKS_MULTIPLE_TASKS_COMPLETED_BS_DESC' : 'STREAKS_MULTIPLE_TASKS_COMPLETED_BS_DESC_NO_REWARD',
        { completedDays: groupDigits(consecutiveDays) },
      )}
      buttonComponent={
        <>
          <ButtonVariants.FilledButton
            text={i18n.t('STREAKS_TASK_COMPLETED_BS_POSTIVE_BUTTON')}
            textVariant="titleMedium"
            color={colors.customYellow}
            showEvent={QVEvents.STREAKS_TASK_COMPLETED_CONFIRM_BUTTON_SHOW}
            clickEvent={QVEvents.STREAKS_TASK_COMPLETED_CONFIRM_BUTTON_CLICK}
            onPress={() => {
              bottomSheetStore.collapse()
              // Only this button reports the closing to the store. The text button goes to the
              // streaks page instead.
              streakStore.onClosedTasksCompletionBottomSheet()
            }}
          />
          {/* This brand has no page for them. */}
          {!isVantrel && (
            <>
              <Spacer size={sizes.spacing2} />
              <ButtonVariants.TextButton
                text={i18n.t('STREAKS_TASK_COMPLETED_BS_NEUTRAL_BUTTON')}
                showEvent={QVEvents.STREAKS_TASK_COMPLETED_CANCEL_BUTTON_SHOW}
                clickEvent={QVEvents.STREAKS_TASK_COMPLETED_CANCEL_BUTTON_CLICK}
                onPress={() => {
                  // The sheet is told to collapse before the move to the streaks page, so it isn't
                  // left open over that page.
                  bottomSheetStore.collapse()
                  openStreaks(navigation)
                }}
              />
            </>
          )}
        </>
      }
    />
  )
})
