import sparkle from '@iconify-icons/ph/sparkle-fill'
import { useNavigation } from '@react-navigation/native'
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { QVEvents } from '@/core/analytics/QVEvents'
import { i18n } from '@/core/i18n/i18n'
import { appTheme } from '@/core/theme/appTheme'
import { useDependencies } from '@/ui/hooks/useDependencies'
import { useStreaks } from '@/ui/hooks/useStreaks'
import { AppIcons, ButtonVariants, Icon, Spacer } from '@/ui/kit'
import { TextBase } from '@/ui/kit/texts/TextBase'
import { BottomSheetVariants } from '@/ui/sheets/BottomSheetVariants'
import { GiveWay } from '@/ui/sheets/GiveWay'
import { sheetContent } from '@/ui/sheets/sheetContent'
import { groupDigits } from '@/util/numbers'

const { colors, sizes } = appTheme

/** What the completed tasks of all streaks have paid. Once it shows, they count as told. */
export const DailyStreakTaskCompletedBottomSheet = sheetContent(() => {
  const { streakStore, bottomSheetStore } = useDependencies()
  const { openStreaks } = useStreaks()
  const navigation = useNavigation()
  const [summary] = useState(() => streakStore.getNextStreakTaskCompletionBottomSheetData())
  // Asked for twice, there is nothing left to tell the second time.
  if (!summary) return <GiveWay />
  const { totalReward: coins, consecutiveDays } = summary

  return (
    <BottomSheetVariants.PromoSmall
      showEvent={QVEvents.STREAKS_TASK_COMPLETED_BOTTOMSHEET_SHOW}
      backDropColor={colors.customYellow}
      iconComponent={
        <View style={styles.picture} onLayout={() => streakStore.onShownTasksCompletedBottomSheet()}>
          {coins > 0 && <Amount coins={coins} />}
          <Icon image={AppIcons.coinIconLargeSvg} size={80} />
          <Stars />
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
              streakStore.onClosedTasksCompletionBottomSheet()
            }}
          />
          <Spacer size={sizes.spacing2} />
          <ButtonVariants.TextButton
            text={i18n.t('STREAKS_TASK_COMPLETED_BS_NEUTRAL_BUTTON')}
            showEvent={QVEvents.STREAKS_TASK_COMPLETED_CANCEL_BUTTON_SHOW}
            clickEvent={QVEvents.STREAKS_TASK_COMPLETED_CANCEL_BUTTON_CLICK}
            onPress={() => {
              bottomSheetStore.collapse()
              openStreaks(navigation)
            }}
          />
        </>
      }
    />
  )
})

/** As large as its room allows. */
function Amount({ coins }: { coins: number }) {
  const text = `+ ${coins}`
  const fontSize = Math.min(70, 224 / (text.length * 0.6))
  return (
    <TextBase variant="displayLarge" numberOfLines={1} style={[styles.amount, { fontSize }]}>
      {text}
    </TextBase>
  )
}

const Stars = () => (
  <View aria-hidden style={StyleSheet.absoluteFill}>
    {STARS.map(({ size, ...place }) => (
      <View key={size} style={[styles.star, place]}>
        <Icon image={sparkle} size={size} />
      </View>
    ))}
  </View>
)

const STARS = [
  { size: 16, top: 8, left: 4 },
  { size: 30, top: 4, right: -10 },
  { size: 20, bottom: 12, right: 60 },
]

const styles = StyleSheet.create({
  picture: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: sizes.spacing2,
    height: 140,
    pointerEvents: 'none',
  },
  amount: { lineHeight: 100, color: colors.customYellow },
  star: { position: 'absolute' },
})
