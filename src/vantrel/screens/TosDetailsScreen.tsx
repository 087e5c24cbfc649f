/*
 * Shows the terms in full and takes the user's answer. Accepting goes to the offerwall store, and
 * the page moves on only when the store reports the terms as accepted. Rejecting opens a page of
 * its own on top, so the user can come back to this one.
 */
import { useNavigation } from '@react-navigation/native'
import { observer } from 'mobx-react-lite'
import { useEffect } from 'react'
import { i18n } from '@/core/i18n/i18n'
import { appTheme } from '@/core/theme/appTheme'
import { useDependency } from '@/ui/hooks/useDependencies'
import { AppBarVariants, TextVariants } from '@/ui/kit'
import { OnboardingPage } from '@/ui/onboarding/OnboardingPage'
import { TermsButtons } from '@/ui/onboarding/TermsButtons'
import { getAppName } from '@/util/brand'
import { ROUTES } from '@/util/navigation/routes'

const { colors } = appTheme

export const TosDetailsScreen = observer(() => {
  const navigation = useNavigation()
  const [offerwallStore] = useDependency('OfferwallStore')
  const { isTosAccepted = false, usagePermissionAccepted = false } = offerwallStore ?? {}
  const app = getAppName()

  // Asked for early, while the user still reads, so that the answer is likely to be known when the
  // terms are accepted.
  useEffect(() => {
    offerwallStore?.checkUsagePermissionAccepted()
  }, [offerwallStore])
  // The screen below this one has just gone on to the usage permission: this comes after it, and holds.
  useEffect(() => {
    if (!isTosAccepted) return
    // Should the permission be found only after the terms were accepted, the effect runs again and
    // replaces the request for it with the games preview.
    navigation.reset({ routes: [{ name: usagePermissionAccepted ? ROUTES.GAMES_PREVIEW : ROUTES.USAGE_PERMISSION }] })
  }, [isTosAccepted, usagePermissionAccepted, navigation])

  return (
    <OnboardingPage
      header={<AppBarVariants.Secondary titleText={i18n.t('AGBS_SUBHEADER')} backgroundColor={colors.primarySurface} />}
      footer={
        <TermsButtons
          source="DISCLOSURE"
          onAccept={() => offerwallStore?.acceptTos()}
          onReject={() => navigation.navigate(ROUTES.REJECT_TOS)}
        />
      }
    >
      <TextVariants.BodyLarge
        text={[
          i18n.t('AGBS_HINT_TEXT_0', { app }),
          i18n.t('AGBS_HINT_TEXT_1'),
          i18n.t('AGBS_HINT_TEXT_2', { app }),
        ].join('')}
      />
    </OnboardingPage>
  )
})
