import { useNavigation } from '@react-navigation/native'
import { observer } from 'mobx-react-lite'
import { type ReactNode, useEffect } from 'react'
import { StyleSheet, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { QVEvents } from '@/core/analytics/QVEvents'
import { i18n } from '@/core/i18n/i18n'
import { appTheme } from '@/core/theme/appTheme'
import { AddBackListener } from '@/ui/hooks/AddBackListener'
import { useDependencies } from '@/ui/hooks/useDependencies'
import { useScreenLogging } from '@/ui/hooks/useScreenLogging'
import { useStreaks } from '@/ui/hooks/useStreaks'
import { AppBarVariants, CoinCounterVariants } from '@/ui/kit'
import { ScreenNames } from '@/util/navigation/ScreenNames'

interface Props {
  title: string
  Counter?: (typeof CoinCounterVariants)['LargeIcon']
  /** The phone's back button. */
  onBack: () => void
  children: ReactNode
}

const { colors } = appTheme

/** The frame of the pages about streaks. Loads them, ends the tutorial and asks for usage access. */
export const StreaksPage = observer(({ title, Counter = CoinCounterVariants.LargeIcon, onBack, children }: Props) => {
  const { streakStore, offerWallStore, usageStore } = useDependencies()
  const { initStreaks } = useStreaks()
  const navigation = useNavigation()
  const { bottom } = useSafeAreaInsets()
  const { usagePermissionAccepted } = offerWallStore

  useScreenLogging(QVEvents.STREAKS_SCREEN_SHOW)
  AddBackListener(onBack)
  // biome-ignore lint/correctness/useExhaustiveDependencies: once
  useEffect(() => {
    initStreaks()
    streakStore.setTutorialScreenShown = true
  }, [])
  useEffect(() => {
    if (usagePermissionAccepted) return
    usageStore.openUsagePermissionBottomSheet({
      headline: i18n.t('DAILY_QUEST_BOTTOM_SHEET_PERMISSION_TITLE'),
      description: i18n.t('DAILY_QUEST_BOTTOM_SHEET_PERMISSION_DESCRIPTION'),
      bottomSheetShowEvent: QVEvents.USAGE_REQUEST_REMINDER_BOTTOMSHEET_FROM_STREAKS_SHOW,
      positiveButtonShowEvent: QVEvents.USAGE_REQUEST_REMINDER_DISCLAIMER_CONFIRM_BUTTON_SHOW_STREAKS,
      positiveButtonClickEvent: QVEvents.USAGE_REQUEST_REMINDER_DISCLAIMER_CONFIRM_BUTTON_CLICK_STREAKS,
      negativeButtonShowEvent: QVEvents.USAGE_REQUEST_REMINDER_DISCLAIMER_CANCEL_BUTTON_SHOW_STREAKS,
      negativeButtonClickEvent: QVEvents.USAGE_REQUEST_REMINDER_DISCLAIMER_CANCEL_BUTTON_CLICK_STREAKS,
    })
  }, [usagePermissionAccepted, usageStore])

  const openWallet = () => navigation.navigate(ScreenNames.TAB_NAVIGATION, { screen: ScreenNames.WALLET })
  return (
    <View style={[styles.page, { paddingBottom: bottom }]}>
      <AppBarVariants.SecondaryWithWallet
        titleText={title}
        backgroundColor={colors.primarySurface}
        coinCounterComponent={<Counter onPress={openWallet} />}
      />
      {children}
    </View>
  )
})

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.primarySurface },
})
