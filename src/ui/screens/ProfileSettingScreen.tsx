/*
 * Shows one web page described by the route's params. Those for the bar and for the way back are
 * split off, and the rest is spread into ProfileWebPage. With showCloseIcon the bar gets a close
 * button that runs the function close; otherwise it is the plain bar, and close is not used.
 */
import { type RouteProp, useNavigation, useRoute } from '@react-navigation/native'
import { BottomSheetContentState } from '@/core/BottomSheetContentState'
import { appTheme } from '@/core/theme/appTheme'
import type { BottomSheetPayload } from '@/state/BottomSheetStore'
import { useDependencies } from '@/ui/hooks/useDependencies'
import { AppBarVariants } from '@/ui/kit'
import { ProfileWebPage } from '@/ui/profile/ProfileWebPage'
import type { ProfilePageParams } from '@/util/navigation/routes'
import { isAllowedZendeskUrl } from '@/util/support/helpCenter'

interface Params extends ProfilePageParams {
  /** The page was opened out of the sheet that collects addresses: its arrow leads back there. */
  showCloseIcon?: boolean
  /**
   * Read only in close, so it has an effect only together with showCloseIcon.
   */
  reopenEmailCollector?: boolean
  /**
   * Handed to the sheet when it is opened again.
   */
  emailCollectorPayload?: BottomSheetPayload | null
}

/** One page, and from there on only those of the help centre. */
export function ProfileSettingScreen() {
  const navigation = useNavigation()
  const { bottomSheetStore } = useDependencies()
  const { showCloseIcon, reopenEmailCollector, emailCollectorPayload, ...page } =
    useRoute<RouteProp<{ page: Params }>>().params

  const close = () => {
    // The sheet's content is set before the page goes; without the flag the page is just left.
    if (reopenEmailCollector) {
      const { EMAIL_COLLECTOR_REWARD_INPUT } = BottomSheetContentState
      bottomSheetStore.setBottomSheetContentWithPayLoad(EMAIL_COLLECTOR_REWARD_INPUT, emailCollectorPayload)
    }
    navigation.goBack()
  }
  const bar = { titleText: page.title, backgroundColor: appTheme.colors.primarySurface }
  return (
    <ProfileWebPage
      {...page}
      appBar={
        showCloseIcon ? (
          <AppBarVariants.SecondaryClose {...bar} onClose={close} />
        ) : (
          <AppBarVariants.Secondary {...bar} />
        )
      }
      allows={isAllowedZendeskUrl}
    />
  )
}
