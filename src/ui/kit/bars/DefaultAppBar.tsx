/*
 * Puts the booster button into the main bar and loads the booster reward when the app state hook
 * reports a start or a return to the foreground. Both go through `load`, which does nothing unless
 * the screen has the focus. The button itself only opens the bottom sheet with the boosters.
 */
import { useIsFocused } from '@react-navigation/native'
import { QVEvents } from '@/core/analytics/QVEvents'
import { BottomSheetContentState } from '@/core/BottomSheetContentState'
import { useAppState } from '@/ui/hooks/useAppState'
import { useDependencies } from '@/ui/hooks/useDependencies'
import { MainAppBarButtonVariants } from '../buttons/MainAppBarButtonVariants'
import { BaseMainAppBar } from './BaseMainAppBar'

/** The main bar with the boosters, which it keeps up to date while its screen is in front. */
export function DefaultAppBar({ showBoosterBanners }: { showBoosterBanners?: boolean }) {
  const { boosterRewardStore, bottomSheetStore } = useDependencies()
  const isFocused = useIsFocused()
  const load = () => {
    // Screens beneath the current one can stay mounted, and each would have its own bar: without
    // this check they would all send the request.
    if (isFocused) boosterRewardStore.loadAdjoeBoosterReward()
  }
  useAppState({ onStart: load, onForeground: load })

  return (
    <BaseMainAppBar
      showBoosterBanners={showBoosterBanners}
      buttons={
        <MainAppBarButtonVariants.BoosterIconButton
          showEvent={QVEvents.APP_BAR_BOOSTER_BUTTON_SHOW}
          clickEvent={QVEvents.APP_BAR_BOOSTER_BUTTON_CLICK}
          onPress={() => bottomSheetStore.setBottomSheetContent(BottomSheetContentState.MAIN_SCREENS_BOOSTERS)}
        />
      }
    />
  )
}
