/*
 * Asks for usage access in up to two rounds and sends the user on. The grant button only opens the
 * system's settings; whether access was given is found out by a check when the app comes back to
 * the foreground. The store's flag then sets off the event and the navigation. The first refusal
 * merely swaps the picture, words and analytics events, and the second one reports the refusal and
 * leaves.
 */
import { useNavigation } from '@react-navigation/native'
import { observer } from 'mobx-react-lite'
import { useEffect, useState } from 'react'
import { QVEvents } from '@/core/analytics/QVEvents'
import { i18n } from '@/core/i18n/i18n'
import { OfferwallEventType } from '@/domain/usecases/offerwall/SendAdjoeOfferwallEventUseCase'
import { useAppState } from '@/ui/hooks/useAppState'
import { useDependencies } from '@/ui/hooks/useDependencies'
import { useScreenLogging } from '@/ui/hooks/useScreenLogging'
import { ButtonVariants, Pictures, TextVariants } from '@/ui/kit'
import { OnboardingPage } from '@/ui/onboarding/OnboardingPage'
import { OnboardingPicture } from '@/ui/onboarding/OnboardingPicture'
import { OnboardingWords } from '@/ui/onboarding/OnboardingWords'
import { SwitchToTurnOn } from '@/ui/onboarding/SwitchToTurnOn'
import { getAppName } from '@/util/brand'
import { ROUTES } from '@/util/navigation/routes'
import { useIsAgeAndGenderDue } from './useIsAgeAndGenderDue'

const { USAGE_PERMISSION_ACCEPTED, USAGE_PERMISSION_DECLINED } = OfferwallEventType

/** Asks for usage access. A user who declines is asked once more, and then gets in without it. */
export const UsagePermissionRequestScreen = observer(() => {
  const navigation = useNavigation()
  const { offerWallStore } = useDependencies()
  const { usagePermissionAccepted } = offerWallStore
  const isAgeAndGenderDue = useIsAgeAndGenderDue()
  // Lives only as long as the page: a user who comes here anew starts with the first request
  // again.
  const [isRejected, setIsRejected] = useState(false)
  useScreenLogging(QVEvents.USAGE_PERMISSION_SCREEN_SHOW)
  // The result isn't awaited, as it arrives through usagePermissionAccepted, which the observer
  // follows.
  const check = () => void offerWallStore.checkUsagePermissionAccepted()
  // Also at the start: after a new installation the phone may have kept the access.
  useAppState({ onStart: check, onForeground: check })

  useEffect(() => {
    // This is the only way on for a user with access, whether it was there at the start or came
    // from the settings. The history is replaced, so going back doesn't lead to the request again.
    if (!usagePermissionAccepted) return
    offerWallStore.sendAdjoeOfferwallEvent({ type: USAGE_PERMISSION_ACCEPTED })
    navigation.reset({ routes: [{ name: isAgeAndGenderDue ? ROUTES.AGE_AND_GENDER : ROUTES.GAMES_PREVIEW }] })
  }, [usagePermissionAccepted, isAgeAndGenderDue, offerWallStore, navigation])

  const reject = () => {
    // The first refusal sends no declined event to the offerwall; only its button's own click
    // event belongs to it.
    if (!isRejected) return setIsRejected(true)
    offerWallStore.sendAdjoeOfferwallEvent({ type: USAGE_PERMISSION_DECLINED })
    // Without access the user goes straight to the main page, past the age and gender page and the
    // games preview.
    navigation.reset({ routes: [{ name: ROUTES.MAIN }] })
  }
  // The two requests differ in their title, which also serves as the key of the buttons and the
  // words. When the request changes, React therefore mounts them anew instead of updating them,
  // and the second round's show events belong to new buttons.
  const { picture, title, text, accept, decline } = isRejected ? SECOND_REQUEST : FIRST_REQUEST

  return (
    <OnboardingPage
      footer={
        <>
          <ButtonVariants.FilledButton
            key={title}
            text={i18n.t('USAGE_PERMISSION_BS_BUTTON_GRANT')}
            textVariant="titleMedium"
            {...accept}
            onPress={() => offerWallStore.openUsagePermissionSettings()}
          />
          <ButtonVariants.TextButton
            key={`${title} declined`}
            text={i18n.t('USAGE_PERMISSION_BS_BUTTON_REJECT')}
            {...decline}
            onPress={reject}
          />
        </>
      }
    >
      <OnboardingPicture image={picture}>{!isRejected && <SwitchToTurnOn />}</OnboardingPicture>
      <OnboardingWords key={title} text={i18n.t(text, { appName: getAppName() })}>
        <TextVariants.HeadlineSmall text={i18n.t(title)} style={{ textAlign: 'center' }} />
      </OnboardingWords>
    </OnboardingPage>
  )
})

/**
 * The requests share one shape, so that the page can draw either without asking which it is. The
 * names in title and text are translation keys, and the literal types of "as const" keep them
 * exact.
 */
const FIRST_REQUEST = {
  picture: Pictures.playtime,
  title: 'VANTREL_PERMISSION_TITLE',
  text: 'VANTREL_PERMISSION_DESC',
  accept: {
    showEvent: QVEvents.USAGE_REQUEST_ACCEPT_BUTTON_SHOW,
    clickEvent: QVEvents.USAGE_REQUEST_ACCEPT_BUTTON_CLICK,
  },
  decline: {
    showEvent: QVEvents.USAGE_REQUEST_REJECT_BUTTON_SHOW,
    clickEvent: QVEvents.USAGE_REQUEST_REJECT_BUTTON_CLICK,
  },
} as const

/**
 * Has its own events for both buttons, so that answers to the second request can be told from
 * those to the first.
 */
const SECOND_REQUEST = {
  picture: Pictures.missedGift,
  title: 'VANTREL_PERMISSION_REJECTED',
  text: 'VANTREL_PERMISSION_REJECTED_DESC',
  accept: {
    showEvent: QVEvents.USAGE_REQUEST_INTERCEPT_ACCEPT_BUTTON_SHOW,
    clickEvent: QVEvents.USAGE_REQUEST_INTERCEPT_ACCEPT_BUTTON_CLICK,
  },
  decline: {
    showEvent: QVEvents.USAGE_REQUEST_INTERCEPT_REJECT_BUTTON_SHOW,
    clickEvent: QVEvents.USAGE_REQUEST_INTERCEPT_REJECT_BUTTON_CLICK,
  },
} as const
