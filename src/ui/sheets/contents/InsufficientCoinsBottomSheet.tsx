/*
 * Shows the voucher chosen for a payout, with logo, value and terms, above a notice that the coins
 * don't suffice. The content comes from payoutData in corePayoutStore. No balance is compared
 * here, so whoever opens the sheet must already know that it is too low. Whether the item is a
 * deal decides the word after the value and the colour of the button.
 */
import warning from '@iconify-icons/ph/warning-fill'
import { StyleSheet, View } from 'react-native'
import { QVEvents } from '@/core/analytics/QVEvents'
import { i18n } from '@/core/i18n/i18n'
import { appTheme } from '@/core/theme/appTheme'
import { useDependencies } from '@/ui/hooks/useDependencies'
import { ButtonVariants, Icon, ImageViewWithLoader, LogoPanel, TextVariants } from '@/ui/kit'
import { ScrollViewWithIndicator } from '@/ui/kit/ScrollViewWithIndicator'
import { getCurrencyString } from '@/util/currency'
import { isDeal } from '@/util/payout/productTypes'
import { BottomSheetContentBase } from '../BottomSheetContentBase'
import { sheetContent } from '../sheetContent'

const { colors, sizes } = appTheme

/** Shows what the chosen voucher is, and that it costs more than the user has. */
export const InsufficientCoinsBottomSheet = sheetContent(() => {
  const { bottomSheetStore, corePayoutStore, loggingStore } = useDependencies()
  const { payoutData } = corePayoutStore
  // The one hook has run by here, so returning early doesn't upset the order of hooks.
  if (!payoutData) return null

  const { category, item } = payoutData
  // The item can be missing although payoutData is there. The empty object then leaves payout and
  // voucherTos undefined, so the amount falls back to 0 and the box with the terms is left out. If
  // cta and voucherTos are equal the text is shown once, otherwise both follow each other with a
  // blank line between them.
  const { payout, cta = '', voucherTos } = item ?? {}
  // Gets the item itself, which may be undefined, and not the empty fallback from above.
  const isLink = isDeal(item)
  const kind = i18n.t(isLink ? 'PAYOUT_CONFIRM_BOTTOMSHEET_DEAL' : 'PAYOUT_CONFIRM_BOTTOMSHEET_COUPON')
  return (
    <BottomSheetContentBase
      showEvent={QVEvents.VOUCHER_NOT_ENOUGH_COINS_DIALOG_SHOW}
      contentComponents={
        <View style={styles.voucher}>
          <LogoPanel>
            <ImageViewWithLoader url={category?.imagePath} width={106} height={44} />
          </LogoPanel>
          <TextVariants.HeadlineSmall
            text={`${getCurrencyString(payout?.currency ?? '', payout?.amount ?? 0)} ${kind}`}
            style={{ textAlign: 'center' }}
          />
          {voucherTos && (
            <ScrollViewWithIndicator
              scrollViewStyle={styles.terms}
              scrollIndicatorContainerStyle={styles.indicator}
              scrollIndicatorStyle={styles.indicator}
            >
              <TextVariants.BodySmall
                text={cta === voucherTos ? cta : `${cta}\n\n${voucherTos}`}
                style={{ textAlign: 'center' }}
              />
            </ScrollViewWithIndicator>
          )}
        </View>
      }
      buttonComponents={
        <View style={styles.bottom}>
          <View role="note" style={styles.notice}>
            <Icon image={warning} size={30} color={colors.onCustomYellow} />
            <View style={styles.noticeText}>
              <TextVariants.LabelMedium
                text={i18n.t('INSUFFICIENT_COINS_DISCLAIMER')}
                style={{ color: 'on-custom-yellow' }}
              />
            </View>
          </View>
          <ButtonVariants.FilledButton
            text={i18n.t('INSUCCIFIENT_COINS_BUTTON_TEXT')}
            textVariant="titleMedium"
            color={isLink ? colors.customYellow : colors.primary}
            showEvent={QVEvents.VOUCHER_NOT_ENOUGH_COINS_CONFIRM_BUTTON_SHOW}
            clickEvent={QVEvents.VOUCHER_NOT_ENOUGH_COINS_CONFIRM_BUTTON_CLICK}
            onPress={() => {
              // The button already has a VOUCHER click event of its own; this PAYOUT event is
              // logged in addition, so a press is recorded under two names.
              loggingStore.logInAppEvent(QVEvents.PAYOUT_NOT_ENOUGH_COINS_CONFIRM_BUTTON_CLICK)
              bottomSheetStore.collapse()
            }}
          />
        </View>
      }
    />
  )
})

/**
 * The terms are capped at a height of 128, so that long ones scroll in their box and leave room
 * for the notice and the button. The indicator style serves both the track and the part that
 * moves, which keeps them equally wide. With flex 1 the notice text takes the width beside the
 * icon and wraps there.
 */
const styles = StyleSheet.create({
  voucher: { alignItems: 'center', gap: sizes.spacing6 },
  terms: { maxHeight: 128, paddingHorizontal: sizes.spacing1 },
  indicator: { width: 2, backgroundColor: colors.onPrimarySurface, opacity: 0.5 },
  bottom: { gap: sizes.spacing4 },
  notice: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: sizes.spacing1,
    padding: sizes.spacing3,
    borderRadius: sizes.radius2,
    backgroundColor: colors.customYellow,
  },
  noticeText: { flex: 1 },
})
