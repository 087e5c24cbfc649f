/*
 * Shows a voucher or a deal with its logo, amount and terms before it is claimed, and hands the
 * option to vouchersStore on confirmation. Whether the option is a deal is worked out once and
 * then decides the headline, the description and the colours together.
 */
import { StyleSheet, View } from 'react-native'
import { QVEvents } from '@/core/analytics/QVEvents'
import { i18n } from '@/core/i18n/i18n'
import { appTheme } from '@/core/theme/appTheme'
import { useDependencies } from '@/ui/hooks/useDependencies'
import { ButtonVariants, ImageViewWithLoader, LogoPanel, TextVariants } from '@/ui/kit'
import { BottomSheetVariants } from '@/ui/sheets/BottomSheetVariants'
import { sheetContent } from '@/ui/sheets/sheetContent'
import { isDeal } from '@/util/payout/productTypes'
import { VoucherHeadline } from './VoucherHeadline'

const { colors, sizes } = appTheme

/** Asks whether the user really wants the chosen voucher. */
export const ConfirmVoucherComponents = sheetContent(() => {
  const { corePayoutStore, vouchersStore } = useDependencies()
  const { payoutData, payoutOption } = corePayoutStore
  // Both are needed: payoutData brings the logo and the amount, payoutOption the terms and the
  // argument for the confirmation.
  if (!payoutData || !payoutOption) return null

  const { category, valueText } = payoutData
  // The terms are left out if they repeat cta word for word. With the same text in both it appears
  // once, as cta; with terms alone they appear in the smaller style; with two different texts both
  // are shown, cta first.
  const { cta = '', voucherTos } = payoutOption
  const isLink = isDeal(payoutOption)
  // The word for the kind is translated first and then put into a shared template, so both kinds
  // use the same headline sentence.
  const type = i18n.t(isLink ? 'PAYOUT_CONFIRM_BOTTOMSHEET_DEAL' : 'PAYOUT_CONFIRM_BOTTOMSHEET_COUPON')
  return (
    <BottomSheetVariants.RewardSmall
      showEvent={QVEvents.PAYOUT_PERFORM_VOUCHER_CONFIRM_BOTTOMSHEET_SHOW}
      backDropColor={isLink ? colors.customYellow : colors.primary}
      headlineComponent={
        <VoucherHeadline isDeal={isLink} text={i18n.t('PAYOUT_CONFIRM_BOTTOMSHEET_TYPE_TEMPLATE', { type })} />
      }
      iconComponent={
        <LogoPanel>
          <ImageViewWithLoader url={category?.imagePath} width={160} height={70} />
        </LogoPanel>
      }
      contentComponent={
        <View style={styles.details}>
          <TextVariants.DisplaySmall
            text={valueText}
            style={{ ...CENTERED, color: isLink ? 'custom-yellow' : 'custom-green' }}
          />
          <TextVariants.BodyMedium
            text={i18n.t(
              isLink ? 'PAYOUT_CONFIRM_BOTTOMSHEET_DEAL_DESCRIPTION' : 'PAYOUT_CONFIRM_BOTTOMSHEET_COUPON_DESCRIPTION',
            )}
            style={CENTERED}
          />
          {!!cta && <TextVariants.BodyMedium text={cta} style={CENTERED} />}
          {!!voucherTos && voucherTos !== cta && (
            <TextVariants.BodySmall text={voucherTos} style={{ ...CENTERED, color: 'tertiary-80' }} />
          )}
        </View>
      }
      buttonComponent={
        <ButtonVariants.FilledButton
          text={i18n.t('CONFIRM')}
          textVariant="titleMedium"
          color={isLink ? colors.customYellow : colors.primary}
          showEvent={QVEvents.PAYOUT_PERFORM_VOUCHER_CONFIRM_BUTTON_SHOW}
          clickEvent={QVEvents.PAYOUT_PERFORM_VOUCHER_CONFIRM_BUTTON_CLICK}
          onPress={() => vouchersStore.onPayoutConfirmClick(payoutOption)}
        />
      }
    />
  )
})

/**
 * Read only when the sheet renders, so it can be declared after the component.
 */
const CENTERED = { textAlign: 'center' } as const

const styles = StyleSheet.create({
  details: { gap: sizes.spacing3 },
})
