/*
 * Tells the user that a payout succeeded, in a text that depends on the kind of reward, under a
 * picture of two banknotes. The button closes the sheet through NoticeSheet's default.
 */
import { View } from 'react-native'
import { QVEvents } from '@/core/analytics/QVEvents'
import { i18n } from '@/core/i18n/i18n'
import { useDependencies } from '@/ui/hooks/useDependencies'
import { Badge, Icon, Pictures } from '@/ui/kit'
import { sheetContent } from '@/ui/sheets/sheetContent'
import { PayoutType } from '@/util/payout/payoutTypes'
import { NoticeSheet } from './NoticeSheet'

/** The reward is on its way. */
export const PayoutSuccessfulComponents = sheetContent(() => {
  const { bottomSheetStore } = useDependencies()
  // Read from the payload of the sheet and not from the current choice, so the text still fits
  // when the user has picked another reward meanwhile. If a link of the chain is missing, the name
  // is empty and the general text is used.
  const { name = '', optionType } = bottomSheetStore.bottomSheetPayload?.payout?.category ?? {}
  return (
    <NoticeSheet
      icon={<Badge image={Banknotes} />}
      title={i18n.t('PAYOUT_SUCCESSFUL_TITLE')}
      text={
        optionType === PayoutType.ZBD
          ? i18n.t('PAYOUT_SUCCESS_ZBD_DESC')
          : i18n.t('PAYOUT_SUCCESSFUL_DESC', { payoutName: name })
      }
      showEvent={QVEvents.PAYOUT_SUCCESS_BOTTOMSHEET_SHOW}
      buttonText={i18n.t('GENERAL_DIALOG_OK')}
      buttonShowEvent={QVEvents.PAYOUT_SUCCESS_CONFIRM_BUTTON_SHOW}
      buttonClickEvent={QVEvents.PAYOUT_SUCCESS_CONFIRM_BUTTON_CLICK}
    />
  )
})

/**
 * Two tilted notes in a square box of the given width. They are placed absolutely, so they don't
 * stretch the box, and the larger one, drawn last, lies on top.
 */
const Banknotes = ({ width }: { width: number }) => (
  <View style={{ width, height: width }}>
    <View style={{ position: 'absolute', left: 34, top: 2, transform: [{ rotate: '20deg' }] }}>
      <Icon image={Pictures.banknote} size={92} />
    </View>
    <View style={{ position: 'absolute', left: -14, top: 4, transform: [{ rotate: '-2deg' }] }}>
      <Icon image={Pictures.banknote} size={106} />
    </View>
  </View>
)
