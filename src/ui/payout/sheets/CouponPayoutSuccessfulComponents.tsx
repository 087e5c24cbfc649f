/*
 * Presents the result of a voucher payout, taken from the payout in corePayoutStore and from
 * vouchersStore. A coupon shows its code in green, a deal its amount in yellow, each with its own
 * texts and button colour. The button passes the category back to vouchersStore, which takes the
 * next step.
 */
import arrowRight from '@iconify-icons/ph/arrow-right-bold'
import { useState } from 'react'
import { QVEvents } from '@/core/analytics/QVEvents'
import { i18n } from '@/core/i18n/i18n'
import { appTheme } from '@/core/theme/appTheme'
import { useDependencies } from '@/ui/hooks/useDependencies'
import { ButtonVariants, ImageViewWithLoader, LogoPanel, Spacer, TextVariants } from '@/ui/kit'
import { BottomSheetVariants } from '@/ui/sheets/BottomSheetVariants'
import { sheetContent } from '@/ui/sheets/sheetContent'
import { getMoneyText } from '@/util/payout/moneyTexts'
import { VoucherHeadline } from './VoucherHeadline'

const { colors, sizes } = appTheme
const CENTERED = { textAlign: 'center' } as const

/** The voucher has come: a code to enter in the shop, or the way to its deal. */
export const CouponPayoutSuccessfulComponents = sheetContent(() => {
  const { corePayoutStore, vouchersStore } = useDependencies()
  // Becomes true when the logo fails to load, and the panel then shows the category's name
  // instead. Nothing sets it back, so the name stays as long as the sheet is mounted.
  const [isLogoMissing, setIsLogoMissing] = useState(false)
  // The fallback covers a payout that isn't there yet: category is then undefined and the sheet
  // draws nothing. The option may be missing on its own, which only concerns the amount of a deal.
  const { category, option } = corePayoutStore.payout ?? {}
  if (!category) return null

  // Here the voucher details in the store decide, not the option that was chosen. The headline,
  // the big text, the description and the button all follow this one value, so they can't
  // contradict each other. If it is true, the code isn't shown at all and the amount of the option
  // takes its place.
  const isDeal = vouchersStore.getVoucherDetails().isOnlyAffiliateLink
  return (
    <BottomSheetVariants.RewardSmall
      showEvent={QVEvents.PAYOUT_COUPON_SUCCESS_BOTTOMSHEET_SHOW}
      backDropColor={colors.primary}
      headlineComponent={<VoucherHeadline isDeal={isDeal} text={i18n.t('PAYOUT_SUCCESSFUL_TITLE')} />}
      iconComponent={
        <LogoPanel>
          {isLogoMissing ? (
            <TextVariants.TitleMedium text={category.name} style={{ color: 'on-primary' }} />
          ) : (
            <ImageViewWithLoader
              url={category.imagePath}
              width={106}
              height={44}
              onImageLoadError={() => setIsLogoMissing(true)}
            />
          )}
        </LogoPanel>
      }
      contentComponent={
        <>
          <TextVariants.BodyMedium
            text={i18n.t(
              isDeal ? 'PAYOUT_SUCCESS_BOTTOMSHEET_YOUR_DEAL' : 'PAYOUT_SUCCESS_BOTTOMSHEET_YOUR_COUPON_CODE',
            )}
            style={CENTERED}
          />
          <TextVariants.DisplaySmall
            text={isDeal ? getMoneyText(option?.payout) : vouchersStore.voucherCode}
            style={{ color: isDeal ? 'custom-yellow' : 'custom-green', textAlign: 'center' }}
          />
          <Spacer size={sizes.spacing4} />
          <TextVariants.BodyMedium
            text={i18n.t(
              isDeal ? 'PAYOUT_SUCCESS_BOTTOMSHEET_DEAL_DESCRIPTION' : 'PAYOUT_SUCCESS_BOTTOMSHEET_COUPON_DESCRIPTION',
            )}
            style={CENTERED}
          />
        </>
      }
      buttonComponent={
        <ButtonVariants.FilledButton
          text={i18n.t(isDeal ? 'PAYOUT_SUCCESS_BOTTOMSHEET_DEAL_BUTTON' : 'PAYOUT_SUCCESS_BOTTOMSHEET_CODE_BUTTON')}
          textVariant="titleMedium"
          color={isDeal ? colors.customYellow : colors.primary}
          image={arrowRight}
          isImageLeft={false}
          showEvent={QVEvents.PAYOUT_PERFORM_COUPON_CONFIRM_BUTTON_SHOW}
          clickEvent={QVEvents.PAYOUT_PERFORM_COUPON_CONFIRM_BUTTON_CLICK}
          onPress={() => vouchersStore.onSubmitClickOnVoucherSuccessfulBottomSheet(category)}
        />
      }
    />
  )
})
