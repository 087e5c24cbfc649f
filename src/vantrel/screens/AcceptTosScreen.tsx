/*
 * Shows the terms during onboarding and moves on to the usage permission once they are accepted.
 * The accept button only tells the store; the store's flag then comes back through the observer
 * and sets off the navigation. Rejecting and reading the details lead to screens of their own,
 * from which the user can return here.
 */
import { useFocusEffect, useNavigation } from '@react-navigation/native'
import { observer } from 'mobx-react-lite'
import { useCallback, useEffect } from 'react'
import { QVEvents } from '@/core/analytics/QVEvents'
import { i18n } from '@/core/i18n/i18n'
import { OfferwallEventType } from '@/domain/usecases/offerwall/SendAdjoeOfferwallEventUseCase'
import { useDependencies } from '@/ui/hooks/useDependencies'
import { useScreenLogging } from '@/ui/hooks/useScreenLogging'
import { Pictures, TextVariants } from '@/ui/kit'
import { OnboardingPage } from '@/ui/onboarding/OnboardingPage'
import { OnboardingPicture } from '@/ui/onboarding/OnboardingPicture'
import { OnboardingWords } from '@/ui/onboarding/OnboardingWords'
import { TermsButtons } from '@/ui/onboarding/TermsButtons'
import { Wordmark } from '@/ui/onboarding/Wordmark'
import { getAppName } from '@/util/brand'
import { ROUTES } from '@/util/navigation/routes'

export const AcceptTosScreen = observer(() => {
  const navigation = useNavigation()
  const { offerWallStore } = useDependencies()
  // Read while rendering, so that the observer renders again when the store changes it.
  const { isTosAccepted } = offerWallStore
  useScreenLogging(QVEvents.DISCLOSURE_SCREEN_SHOW)
  // Runs each time the screen gains focus, so also on the way back from the details. Without the
  // stable callback it would run again on renders in between.
  useFocusEffect(
    useCallback(() => offerWallStore.sendAdjoeOfferwallEvent({ type: OfferwallEventType.AGB_SHOWN }), [offerWallStore]),
  )
  // Also covers terms that were accepted before the screen opened. The reset drops this screen
  // from the history, so going back doesn't lead to the terms again.
  useEffect(() => {
    if (isTosAccepted) navigation.reset({ routes: [{ name: ROUTES.USAGE_PERMISSION }] })
  }, [isTosAccepted, navigation])

  return (
    <OnboardingPage
      footer={
        <>
          <TermsButtons
            source="DISCLOSURE"
            onAccept={() => offerWallStore.acceptTos()}
            onReject={() => navigation.navigate(ROUTES.REJECT_TOS)}
          />
          <TextVariants.BodyExtraSmall
            text={i18n.t('VANTREL_TOS_DETAILS', { appName: getAppName() })}
            style={{ color: 'white', opacity: 0.7, textAlign: 'center' }}
          />
        </>
      }
    >
      <OnboardingPicture image={Pictures.terms}>
        <Wordmark />
      </OnboardingPicture>
      <OnboardingWords>
        <TextVariants.HeadlineSmallWithLink
          textBefore={i18n.t('VANTREL_TOS_ACCEPT_READ')}
          textHighlight={i18n.t('VANTREL_TOS_ACCEPT_TOS')}
          onPressLink={() => navigation.navigate(ROUTES.TOS_DETAILS)}
          style={{ textAlign: 'center' }}
        />
      </OnboardingWords>
    </OnboardingPage>
  )
})
