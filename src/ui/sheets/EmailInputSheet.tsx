/*
 * Keeps what the user types, whether the field shows an error and whether the consent box is
 * ticked, and draws all of it in the `InputSmall` layout. Pressing the button hands address and
 * consent to `onConfirm`; what comes next is up to the caller. The button stays disabled as long
 * as the field is empty or `isDisabled` objects to the present consent.
 */
import envelope from '@iconify-icons/ph/envelope-simple-fill'
import { type ReactNode, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import type { InAppEvent } from '@/core/analytics/eventVocabulary'
import { i18n } from '@/core/i18n/i18n'
import { appTheme } from '@/core/theme/appTheme'
import { ButtonVariants } from '@/ui/kit'
import { CheckBox } from '@/ui/kit/CheckBox'
import { TextField } from '@/ui/kit/TextField'
import { BottomSheetVariants } from './BottomSheetVariants'
import { SheetMessage } from './SheetMessage'
import { SheetSymbol } from './SheetSymbol'

const { colors, sizes } = appTheme

interface Props {
  description: string
  /** Of the rim, the field and, unless it has its own, the button. */
  color?: string
  /**
   * Falls back to `color`, which therefore has to be destructured before it.
   */
  buttonColor?: string
  showEvent: InAppEvent
  buttonShowEvent: InAppEvent
  buttonClickEvent: InAppEvent
  /** Besides an empty field. */
  isDisabled?: (hasConsent: boolean) => boolean
  /** Takes the address as it was typed: the stores judge it. */
  onConfirm: (email: string, hasConsent: boolean) => void
  /** What is to be known about it, above the button. */
  children?: ReactNode
}

/** Asks for the user's e-mail address, and whether offers may be sent there. */
export function EmailInputSheet({
  description,
  color = colors.primary,
  buttonColor = color,
  showEvent,
  buttonShowEvent,
  buttonClickEvent,
  isDisabled,
  onConfirm,
  children,
}: Props) {
  const [email, setEmail] = useState('')
  // Starts false, so an untouched field shows no error; emptying it again or submitting it empty
  // from the keyboard sets it. Submitting with text only clears it and doesn't confirm.
  const [hasError, setHasError] = useState(false)
  const [hasConsent, setHasConsent] = useState(false)
  // `isDisabled` is asked only once there is text. Where it is left out the result is undefined,
  // which leaves the button enabled.
  const isBlocked = !email || isDisabled?.(hasConsent)

  return (
    <BottomSheetVariants.InputSmall
      showEvent={showEvent}
      backDropColor={color}
      iconComponent={<SheetSymbol image={envelope} color={color} />}
      contentComponent={
        <View style={styles.form}>
          <View>
            <SheetMessage title={i18n.t('PLEASE_PROVIDE_YOUR_EMAIL')} text={description} />
          </View>
          <TextField
            label="Email"
            inputMode="email"
            autoComplete="email"
            activeColor={color}
            hasError={hasError}
            value={email}
            onChangeText={text => {
              // The new text is what gets judged below, as `email` still holds the old one during
              // this call.
              setEmail(text)
              setHasError(!text)
            }}
            onSubmitEditing={() => setHasError(!email)}
          />
          <CheckBox
            text={i18n.t('EMAIL_COLLECTOR_CHECK_BOX')}
            color={color}
            isChecked={hasConsent}
            onChange={setHasConsent}
          />
          {children}
        </View>
      }
      buttonComponent={
        <ButtonVariants.FilledButton
          text={i18n.t('BUTTON_CONTINUE')}
          textVariant="titleMedium"
          color={buttonColor}
          disabled={isBlocked}
          showEvent={buttonShowEvent}
          clickEvent={buttonClickEvent}
          onPress={() => onConfirm(email, hasConsent)}
        />
      }
    />
  )
}

const styles = StyleSheet.create({
  form: { gap: sizes.spacing4 },
})
