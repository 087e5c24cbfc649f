/*
 * Takes an email address and starts a Coinbase payout to it. Each change of the text starts an
 * asynchronous check, and the button opens only while the text equals the last address found valid
 * and no payout is running. Pressing it hands the payout's id and the address to
 * coinbasePayoutStore.
 */
import { useEffect, useState } from 'react'
import { QVEvents } from '@/core/analytics/QVEvents'
import { i18n } from '@/core/i18n/i18n'
import { appTheme } from '@/core/theme/appTheme'
import { useDependencies } from '@/ui/hooks/useDependencies'
import { ButtonVariants, LogoPanel, TextField } from '@/ui/kit'
import { BottomSheetVariants } from '@/ui/sheets/BottomSheetVariants'
import { sheetContent } from '@/ui/sheets/sheetContent'
import { validateEmail } from '@/util/account/validateEmail'
import { CoinbaseLogo } from '../ProviderLogos'
import { AccountForm } from './AccountForm'

const { colors } = appTheme

/** Asks for the address of the user's Coinbase account. */
export const CoinbasePayoutLoginBottomSheet = sheetContent(() => {
  const { bottomSheetStore, coinbasePayoutStore, corePayoutStore } = useDependencies()
  const [email, setEmail] = useState('')
  // The phone's answer may come when the address is another one already.
  const [validEmail, setValidEmail] = useState<string>()
  useEffect(() => {
    // The address is stored rather than a plain true, and only after a positive answer. If another
    // letter is typed while the check runs, the answer stores the shorter text, which no longer
    // equals the field, and the button stays blocked.
    validateEmail(email).then(isValid => isValid && setValidEmail(email))
  }, [email])
  // Before the first positive answer validEmail is undefined, which no text equals, so the button
  // starts out disabled.
  const isBlocked = email !== validEmail || corePayoutStore.isPayoutRunning

  return (
    <BottomSheetVariants.InputSmall
      showEvent={QVEvents.PAYOUT_COINBASE_EMAIL_BOTTOMSHEET_SHOW}
      backDropColor={colors.primary}
      iconComponent={
        <LogoPanel>
          <CoinbaseLogo />
        </LogoPanel>
      }
      contentComponent={
        <AccountForm text={i18n.t('COINBASE_SHARE_EMAIL')}>
          <TextField label="Email" inputMode="email" autoComplete="email" value={email} onChangeText={setEmail} />
        </AccountForm>
      }
      buttonComponent={
        <ButtonVariants.FilledButton
          text={i18n.t('PAYOUT_CONFIRM_PAYOUT')}
          textVariant="titleMedium"
          disabled={isBlocked}
          showEvent={QVEvents.PAYOUT_COINBASE_EMAIL_CONFIRM_BUTTON_SHOW}
          clickEvent={QVEvents.PAYOUT_COINBASE_EMAIL_CONFIRM_BUTTON_CLICK}
          onPress={() => {
            // Read on the press, not while rendering, so the store's state at that moment counts.
            // If the payout data or the option is gone by then, the sheet just closes.
            const { payoutData, payoutOption } = corePayoutStore
            if (payoutData && payoutOption) coinbasePayoutStore.onProceedCoinbasePayout(payoutData.payoutId, email)
            else bottomSheetStore.collapse()
          }}
        />
      }
    />
  )
})
