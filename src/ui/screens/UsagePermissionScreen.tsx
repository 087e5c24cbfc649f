/*
 * Waits for the user to come back from the phone's settings before going on. Accepting shows a
 * spinner, sets a mark and calls the onboarding store; when the app returns to the foreground, the
 * mark tells the screen to report back to that store, with the navigation object. Declining goes
 * to the store at once. The app state handlers act only while the screen is focused, because it
 * can stay mounted beneath others.
 */
import { type NavigationProp, type ParamListBase, useNavigation } from '@react-navigation/native'
import { useRef, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { QVEvents } from '@/core/analytics/QVEvents'
import { i18n } from '@/core/i18n/i18n'
import { appTheme } from '@/core/theme/appTheme'
import { RemoteAnimation } from '@/platform/components/RemoteAnimation'
import { AddBackListener } from '@/ui/hooks/AddBackListener'
import { useAppState } from '@/ui/hooks/useAppState'
import { useDependencies } from '@/ui/hooks/useDependencies'
import { useScreenLogging } from '@/ui/hooks/useScreenLogging'
import { ButtonVariants, LoadingSpinner, Pictures, TextVariants } from '@/ui/kit'
import { OnboardingPage } from '@/ui/onboarding/OnboardingPage'
import { OnboardingPicture } from '@/ui/onboarding/OnboardingPicture'
import { getAppName, isBrackwick, isPellmark, isTillmoss } from '@/util/brand'
import { getAnimationUrl } from '@/util/getAnimationUrl'

/** Sends a new user to the phone's settings for usage access, and then home, with or without it. */
export function UsagePermissionScreen() {
  const navigation = useNavigation<NavigationProp<ParamListBase>>()
  const { onboardingStore } = useDependencies()
  // Swaps the positive button for a spinner, which rules out a second press; the negative button
  // stays usable meanwhile.
  const [isWaiting, setIsWaiting] = useState(false)
  // A ref, since nothing drawn depends on it and a handler made in an earlier render still reads
  // the current value.
  const hasAsked = useRef(false)

  useScreenLogging(QVEvents.USAGE_PERMISSION_REQUEST_SCREEN_SHOW)
  AddBackListener()
  useAppState({
    // The spinner ends as soon as the app is out of sight, so the button is there again on return.
    onBackground: () => navigation.isFocused() && setIsWaiting(false),
    onForeground() {
      // Without this check, a return to the app on a later page would be reported from here and
      // could navigate again.
      if (!navigation.isFocused()) return
      setIsWaiting(false)
      // A return without a press on the positive button only resets the spinner. The mark stays
      // set, so each further return is reported too while the screen has the focus.
      if (hasAsked.current) onboardingStore.onUserReturnedFromUsagePermissionScreen(navigation)
    },
  })

  // False for a brand without an animation, in which case no address is asked for. Any value that
  // counts as false leads to the picture.
  const animation = ANIMATION && getAnimationUrl(ANIMATION)
  const onPressPositive = () => {
    setIsWaiting(true)
    // Set before the store is called, so it is in place however soon the app leaves the
    // foreground.
    hasAsked.current = true
    onboardingStore.onUserClickedAcceptUsagePermission()
  }
  const onPressNegative = () => {
    // Takes back the mark of an earlier press, so that a later return to the app isn't reported as
    // one from the settings.
    hasAsked.current = false
    onboardingStore.onUserClickedDeclineUsagePermission(navigation)
  }

  return (
    <OnboardingPage
      footer={
        <>
          {isWaiting ? (
            <View style={styles.waiting}>
              <LoadingSpinner />
            </View>
          ) : (
            <ButtonVariants.FilledButton
              text={i18n.t('PERMISSION_REQUEST_DIALOG_POSITIVE_BUTTON')}
              textVariant="titleMedium"
              showEvent={QVEvents.ONBOARDING_USAGE_PERMISSION_REQUEST_CONFIRM_BUTTON_SHOW}
              clickEvent={QVEvents.ONBOARDING_USAGE_PERMISSION_REQUEST_CONFIRM_BUTTON_CLICK}
              onPress={onPressPositive}
            />
          )}
          <ButtonVariants.TextButton
            text={i18n.t('PERMISSION_REQUEST_DIALOG_NEGATIVE_BUTTON')}
            showEvent={QVEvents.ONBOARDING_USAGE_PERMISSION_REQUEST_CANCEL_BUTTON_SHOW}
            clickEvent={QVEvents.ONBOARDING_USAGE_PERMISSION_REQUEST_CANCEL_BUTTON_CLICK}
            onPress={onPressNegative}
          />
        </>
      }
    >
      {animation ? (
        <RemoteAnimation address={animation} fit="contain" style={styles.animation} />
      ) : (
        <OnboardingPicture image={Pictures.playtime} />
      )}
      <View style={styles.words}>
        <TextVariants.TitleLarge role="heading" text={i18n.t('TRACKING_PERMISSION')} />
        <TextVariants.BodyMedium
          text={i18n.t('PERMISSION_REQUEST_USAGE_DESC', { app: getAppName() })}
          style={{ textAlign: 'center' }}
        />
      </View>
    </OnboardingPage>
  )
}

/** The other brands have a picture. */
const ANIMATION = isBrackwick ? 'bk_usage_permission' : (isTillmoss || isPellmark) && 'tracking_permission'

/**
 * Read by the component only when it renders, as is the constant above, so both may stand below
 * it.
 */
const { sizes } = appTheme

/**
 * The negative margins let the animation reach past its container's sides, and its height follows
 * from its width: 360 points wide gives 240. The spinner's box is as high as a button, which keeps
 * the footer from jumping when they swap.
 */
const styles = StyleSheet.create({
  animation: { marginHorizontal: -sizes.spacing8, aspectRatio: 1.5 },
  words: { gap: sizes.spacing1 },
  waiting: { height: sizes.buttonHeight },
})
