/*
 * Covers the screen with a dark dialog that offers a single way on: going back. The button and the
 * back listener share one callback, so both do the same, and the dialog doesn't close itself: the
 * caller has to stop rendering it.
 */
import { Portal } from '@gorhom/portal'
import { useEffect } from 'react'
import { Image, StyleSheet, View } from 'react-native'
import { QVEvents } from '@/core/analytics/QVEvents'
import { i18n } from '@/core/i18n/i18n'
import { appTheme } from '@/core/theme/appTheme'
import { AddBackListener } from '@/ui/hooks/AddBackListener'
import { useDependencies } from '@/ui/hooks/useDependencies'
import { ButtonVariants, Pictures, TextVariants } from '@/ui/kit'
import { ModalView } from '@/ui/kit/ModalView'
import { withOpacity } from '@/util/colors'

/** Asks those who have declined the terms to think again. */
export function TermsOfServiceRetentionOverlay({ onBackClicked = () => {} }: { onBackClicked?: () => void }) {
  const { loggingStore } = useDependencies()
  AddBackListener(onBackClicked)
  // Runs on mounting and not on later renders, so one appearance is logged once as long as the
  // store stays the same.
  useEffect(() => loggingStore.logInAppEvent(QVEvents.TOS_RETENTION_DIALOG_SHOW), [loggingStore])

  // The portal draws the dialog at its host, so the overlay fills that instead of the place where
  // this component stands.
  return (
    <Portal>
      <ModalView role="alertdialog" style={styles.overlay}>
        <Image source={Pictures.termsDeclined} resizeMode="contain" style={styles.picture} />
        <TextVariants.TitleMedium role="heading" text={i18n.t('RETENTION_TITLE')} style={{ color: 'white' }} />
        <TextVariants.BodySmall text={i18n.t('RETENTION_DESC')} style={{ color: 'white', textAlign: 'center' }} />
        <View style={styles.button}>
          <ButtonVariants.FilledButton
            text={i18n.t('GO_BACK')}
            textVariant="titleMedium"
            showEvent={QVEvents.TOS_RETENTION_CONFIRM_BUTTON_SHOW}
            clickEvent={QVEvents.TOS_RETENTION_CONFIRM_BUTTON_CLICK}
            onPress={onBackClicked}
          />
        </View>
      </ModalView>
    </Portal>
  )
}

const { sizes } = appTheme

/**
 * The backdrop is black in any theme, which is why the texts above are set to a fixed white.
 */
const styles = StyleSheet.create({
  overlay: {
    ...StyleSheet.absoluteFill,
    justifyContent: 'center',
    gap: sizes.spacing3,
    paddingHorizontal: sizes.spacing8,
    backgroundColor: withOpacity('#000000', 0.9),
  },
  picture: { width: '100%', height: 240 },
  button: { marginTop: sizes.spacing6 },
})
