/*
 * Explains the face check before the camera opens, with a link to the privacy page in the middle
 * of the running text. The wording goes in as a message, which takes the place of NoticeSheet's
 * own title and text. The main button closes the sheet and then hands over to corePayoutStore,
 * which starts the verification.
 */
import face from '@iconify-icons/ph/scan-smiley-fill'
import { StyleSheet, Text } from 'react-native'
import { QVEvents } from '@/core/analytics/QVEvents'
import { i18n } from '@/core/i18n/i18n'
import { appTheme } from '@/core/theme/appTheme'
import { useDependencies } from '@/ui/hooks/useDependencies'
import { TextBase } from '@/ui/kit/texts/TextBase'
import { SheetSymbol } from '@/ui/sheets/SheetSymbol'
import { sheetContent } from '@/ui/sheets/sheetContent'
import { getAppName } from '@/util/brand'
import { FACE_VERIFICATION_BUTTON } from './faceVerificationButton'
import { NoticeSheet } from './NoticeSheet'
import { useProfilePage } from './useProfilePage'

/** Says why the user's face is looked at, and opens the camera. */
export const FaceVerificationBottomSheetInfo = sheetContent(() => {
  const { bottomSheetStore, corePayoutStore } = useDependencies()
  const openProfilePage = useProfilePage()
  return (
    <NoticeSheet
      icon={<SheetSymbol image={face} />}
      message={
        <>
          <TextBase variant="bodyMedium" role="heading" style={[styles.text, styles.reason]}>
            {i18n.t('PASSPORT_START_TEXT', { app: getAppName() }).trimEnd()}
          </TextBase>
          <TextBase variant="bodyMedium" style={styles.text}>
            {i18n.t('PASSPORT_START_TEXT_1')}
            <Text role="link" onPress={() => openProfilePage('privacy')} style={styles.link}>
              {i18n.t('PASSPORT_START_TEXT_2').trimEnd()}
            </Text>
            {i18n.t('PASSPORT_START_TEXT_3')}
          </TextBase>
        </>
      }
      showEvent={QVEvents.FACE_VERIFICATION_INFO_BOTTOMSHEET_SHOW}
      buttonText={i18n.t('PAYOUT_FACE_VERIFICATION_INFO_BUTTON_TAKE_PHOTO_TEXT')}
      {...FACE_VERIFICATION_BUTTON}
      onPress={() => {
        // The handler given here replaces NoticeSheet's default, which would have closed the
        // sheet, so it has to be collapsed by hand.
        bottomSheetStore.collapse()
        // Comes after the collapse, so that a sheet asked for by the store from here on isn't
        // closed again by this handler.
        corePayoutStore.startFaceVerification()
      }}
    />
  )
})

const styles = StyleSheet.create({
  text: { textAlign: 'center' },
  reason: { marginBottom: appTheme.sizes.spacing5 },
  link: { textDecorationLine: 'underline' },
})
