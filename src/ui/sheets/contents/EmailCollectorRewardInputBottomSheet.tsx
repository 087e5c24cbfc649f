/*
 * Fits the shared e-mail form with the texts, colour and events for promotional mail.
 * EmailInputSheet calls back with the consent to learn whether its button is disabled, and with
 * the address once the user confirms, which then goes to emailCollectorStore. The note below the
 * form holds two links, to the privacy policy and to the terms.
 */
import { QVEvents } from '@/core/analytics/QVEvents'
import { i18n } from '@/core/i18n/i18n'
import { appTheme } from '@/core/theme/appTheme'
import { useDependencies } from '@/ui/hooks/useDependencies'
import { TextVariants } from '@/ui/kit'
import { RequestStatus } from '@/util/requestStatus'
import { capitalizeFirstLetter } from '@/util/texts'
import { EmailInputSheet } from '../EmailInputSheet'
import { sheetContent } from '../sheetContent'
import { usePolicyLink } from '../usePolicyLink'

/** Asks for an address for promotional mail. Only who wants such mail can go on. */
export const EmailCollectorRewardInputBottomSheet = sheetContent(() => {
  const { emailCollectorStore, userStore } = useDependencies()
  const openPolicy = usePolicyLink()
  // Blocks the button while a profile request runs, even with consent given. Any other status, a
  // failed one included, leaves it to the consent alone, so the user can try again.
  const isSaving = userStore.editProfileRequestResult === RequestStatus.LOADING
  return (
    <EmailInputSheet
      description={i18n.t('EMAIL_COLLECTOR_INPUT_DESCRIPTION')}
      color={appTheme.colors.promo1}
      showEvent={QVEvents.EMAIL_COLLECTOR_REWARD_BOTTOM_SHEET_SHOW}
      buttonShowEvent={QVEvents.EMAIL_COLLECTOR_EMAIL_REQUEST_CONFIRM_BUTTON_SHOW}
      buttonClickEvent={QVEvents.EMAIL_COLLECTOR_EMAIL_REQUEST_CONFIRM_BUTTON_CLICK}
      isDisabled={hasConsent => isSaving || !hasConsent}
      onConfirm={email => emailCollectorStore.onEmailCollectorConfirm(email)}
    >
      <TextVariants.BodyExtraSmallWithTwoLink
        textBeforeFirst={i18n.t('EMAIL_COLLECTOR_INPUT_NOTE_1').trimEnd()}
        textHighlightFirst={capitalizeFirstLetter(i18n.t('PASSPORT_START_TEXT_2')).trimEnd()}
        textAfterFirst={`${i18n.t('AND')} `}
        textHighlightSecond={i18n.t('NAVIGATION_TOS')}
        onPressFirstLink={() => openPolicy('privacy')}
        onPressSecondLink={() => openPolicy('terms')}
        style={{ color: 'tertiary-80' }}
      />
    </EmailInputSheet>
  )
})
