/*
 * Collects a name and a Revtag and passes both to revolutPayoutStore when the user confirms. The
 * two fields live in the state of this component until then, and together with the running payout
 * they decide whether the confirm button is enabled. A second button leads out of the app, to a
 * page about finding the Revtag.
 */
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { QVEvents } from '@/core/analytics/QVEvents'
import { i18n } from '@/core/i18n/i18n'
import { reportError } from '@/core/reportError'
import { REVOLUT_REVTAG_LINK } from '@/core/revolut'
import { appTheme } from '@/core/theme/appTheme'
import { platform } from '@/platform/platform'
import { useDependencies } from '@/ui/hooks/useDependencies'
import { ButtonVariants, TextField } from '@/ui/kit'
import { BottomSheetVariants } from '@/ui/sheets/BottomSheetVariants'
import { sheetContent } from '@/ui/sheets/sheetContent'
import { RevolutLogo } from '../ProviderLogos'
import { AccountForm } from './AccountForm'

const { colors, sizes } = appTheme

/** Asks whose Revolut account the money goes to. */
export const RevolutPayoutLoginBottomSheet = sheetContent(() => {
  const { bottomSheetStore, corePayoutStore, revolutPayoutStore } = useDependencies()
  // Starts empty each time the sheet is mounted, as does the tag below, so nothing typed earlier
  // is filled in again.
  const [name, setName] = useState('')
  const [revTag, setRevTag] = useState('')
  // Only emptiness is tested here, not the form of the tag. A name with an empty tag keeps the
  // button disabled, and so does a payout under way, lest a second press start another.
  const isBlocked = !name || !revTag || corePayoutStore.isPayoutRunning

  return (
    <BottomSheetVariants.InputLarge
      showEvent={QVEvents.PAYOUT_REVOLUT_EMAIL_BOTTOMSHEET_SHOW}
      backDropColor={colors.primary}
      iconComponent={<RevolutLogo />}
      contentComponent={
        <AccountForm text={i18n.t('REVOLUT_REVTAG_DESC')}>
          <TextField label={i18n.t('APP_PROFILE_NAME')} autoComplete="name" value={name} onChangeText={setName} />
          <TextField label="Revtag" value={revTag} onChangeText={setRevTag} />
        </AccountForm>
      }
      buttonComponent={
        <View style={styles.buttons}>
          <ButtonVariants.UnderlinedTextButton
            text={i18n.t('REVOLUT_REVTAG_LINK')}
            textColor={colors.onPrimarySurface}
            showEvent={QVEvents.PAYOUT_REVOLUT_FIND_REVTAG_CONFIRM_BUTTON_SHOW}
            clickEvent={QVEvents.PAYOUT_REVOLUT_FIND_REVTAG_CONFIRM_BUTTON_CLICK}
            onPress={() => {
              // The sheet closes before the link opens, and stays closed if opening fails. That
              // failure is caught and reported, so it doesn't end as an unhandled rejection.
              bottomSheetStore.collapse()
              platform.links
                .open(REVOLUT_REVTAG_LINK)
                .catch(error => reportError('Could not open Revolut revtag info link', error))
            }}
          />
          <ButtonVariants.FilledButton
            text={i18n.t('PAYOUT_CONFIRM_PAYOUT')}
            textVariant="titleMedium"
            disabled={isBlocked}
            showEvent={QVEvents.PAYOUT_REVOLUT_EMAIL_CONFIRM_BUTTON_SHOW}
            clickEvent={QVEvents.PAYOUT_REVOLUT_EMAIL_CONFIRM_BUTTON_CLICK}
            onPress={() => revolutPayoutStore.onProceedRevolutLogin(name, revTag)}
          />
        </View>
      }
    />
  )
})

const styles = StyleSheet.create({
  buttons: { gap: sizes.spacing4 },
})
