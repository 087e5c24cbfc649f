/*
 * Shows the button at the foot of a game's page and runs the launch behind it. A press logs the
 * clicks, then waits for offerWallStore.launchApp and acts on its result. Whether the game is
 * installed sets the label, icon and event, while isV2 picks the names under which the second
 * design is tracked.
 */
import store from '@iconify-icons/ph/google-play-logo-fill'
import { StyleSheet, View } from 'react-native'
import { i18n } from '@/core/i18n/i18n'
import type { PartnerApp } from '@/core/partnerApp'
import { reportError } from '@/core/reportError'
import { appTheme } from '@/core/theme/appTheme'
import { useDependencies } from '@/ui/hooks/useDependencies'
import { ButtonVariants, Divider } from '@/ui/kit'
import { getInstallLaunchButtonEvent, getInstallLaunchButtonEventV2 } from '@/util/analytics/campaignEvents'

interface Props {
  app: PartnerApp
  isInstalled: boolean
  /** On the page of the second design. */
  isV2?: boolean
  onLaunched?: () => void
}

/** Opens a game, or its store page. */
export function PlayBar({ app, isInstalled, isV2 = false, onLaunched }: Props) {
  const { boosterRewardStore, loggingStore, offerWallStore } = useDependencies()
  const design = isV2 ? 'V2' : ''
  // Logs before it launches, so a press is recorded even if the launch fails.
  const play = async () => {
    loggingStore.logAdjoeAdClick(app, 0, boosterRewardStore.promotionDetails, `appDetails${design}`)
    // Comes in addition to the game click, not in its place.
    if (!isInstalled) loggingStore.logInstallClicked(app)
    loggingStore.logGameClicked(app)
    const { success, error } = await offerWallStore.launchApp(app)
    // A launch that brings neither success nor an error ends here without a report, and onLaunched
    // isn't called.
    if (success) onLaunched?.()
    else if (error) reportError(`AppDetailsScreen${design}: Failed to launch app`, error)
  }
  return (
    <>
      <Divider margin={0} />
      <View style={styles.button}>
        <ButtonVariants.FilledButton
          text={i18n.t(isInstalled ? 'TORRICK_LIBRARY_CONTINUE_TEXT' : 'APP_DETAILS_PLAY_STORE_BUTTON')}
          textVariant="titleMedium"
          image={isInstalled ? undefined : store}
          {...(isV2 ? getInstallLaunchButtonEventV2 : getInstallLaunchButtonEvent)(app, isInstalled)}
          onPress={play}
        />
      </View>
    </>
  )
}

const { sizes } = appTheme

const styles = StyleSheet.create({
  button: { paddingVertical: sizes.spacing4, paddingHorizontal: sizes.spacing6 },
})
