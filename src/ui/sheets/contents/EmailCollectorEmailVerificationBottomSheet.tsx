/*
 * Names the address that has to be verified and offers to send the mail again or to change the
 * address. The address comes from the payload, and a local lock holds back repeated requests. A
 * press on send sets the lock and asks the store for another mail; the effect then starts a timer
 * that opens the lock again after five seconds. The button's colour follows the lock.
 */
import envelope from '@iconify-icons/ph/envelope-simple-open-fill'
import { useEffect, useState } from 'react'
import { QVEvents } from '@/core/analytics/QVEvents'
import { BottomSheetContentState } from '@/core/BottomSheetContentState'
import { i18n } from '@/core/i18n/i18n'
import { appTheme } from '@/core/theme/appTheme'
import { useDependencies } from '@/ui/hooks/useDependencies'
import { ButtonVariants } from '@/ui/kit'
import { BottomSheetVariants } from '../BottomSheetVariants'
import { ChangeEmailButton } from '../ChangeEmailButton'
import { SheetMessage } from '../SheetMessage'
import { SheetSymbol } from '../SheetSymbol'
import { sheetContent } from '../sheetContent'

const { colors } = appTheme
/** Until another mail can be asked for. */
const LOCK_IN_MS = 5000

/** A mail is on its way to the address that was given: the link in it proves that it is the user's. */
export const EmailCollectorEmailVerificationBottomSheet = sheetContent(() => {
  const { bottomSheetStore, emailCollectorStore } = useDependencies()
  const { email = '' } = bottomSheetStore.bottomSheetPayload ?? {}
  // Starts open, so the first press on send needs no wait. The lock belongs to this mounted sheet
  // and is forgotten when the sheet is opened anew.
  const [isLocked, setIsLocked] = useState(false)
  useEffect(() => {
    if (!isLocked) return
    const timer = setTimeout(() => setIsLocked(false), LOCK_IN_MS)
    // Stops the timer when the sheet goes away first, so that it doesn't set state on a component
    // that is gone.
    return () => clearTimeout(timer)
  }, [isLocked])

  return (
    <BottomSheetVariants.InfoSmall
      showEvent={QVEvents.EMAIL_COLLECTOR_VERIFICATION_BOTTOM_SHEET_SHOW}
      backDropColor={colors.promo1}
      iconComponent={<SheetSymbol image={envelope} color={colors.promo1} />}
      contentComponent={
        <SheetMessage
          title={i18n.t('PLEASE_VERIFY_YOUR_EMAIL')}
          text={i18n.t('CHANGE_EMAIL_BS_DESCRIPTION', { email })}
        />
      }
      buttonComponent={
        <>
          <ButtonVariants.OutlinedButton
            text={i18n.t('PAYOUT_EMAIL_VERIFICATION_BUTTON_SEND_AGAIN_TEXT')}
            color={isLocked ? colors.dimSurface : colors.promo1}
            showEvent={QVEvents.EMAIL_COLLECTOR_SEND_AGAIN_BUTTON_SHOW}
            clickEvent={QVEvents.EMAIL_COLLECTOR_SEND_AGAIN_BUTTON_CLICK}
            onPress={() => {
              // The lock only dims the button and doesn't disable it, so presses still arrive and
              // have to be dropped here.
              if (isLocked) return
              setIsLocked(true)
              emailCollectorStore.sendEmailVerificationAgain(email)
            }}
          />
          <ChangeEmailButton form={BottomSheetContentState.EMAIL_COLLECTOR_REWARD_INPUT} />
        </>
      }
    />
  )
})
