/*
 * Shows the coins won for a verified address. The total is the sum over the store's messages, or
 * the store's reward when there are none. It appears grouped in the picture and as a raw number in
 * the description.
 */
import { QVEvents } from '@/core/analytics/QVEvents'
import { i18n } from '@/core/i18n/i18n'
import { appTheme } from '@/core/theme/appTheme'
import { useDependencies } from '@/ui/hooks/useDependencies'
import { ButtonVariants } from '@/ui/kit'
import { groupDigits } from '@/util/numbers'
import { BottomSheetVariants } from '../BottomSheetVariants'
import { sheetContent } from '../sheetContent'
import { WonCoins } from '../WonCoins'

const { promo1 } = appTheme.colors

/** The address is the user's, and its reward has come. */
export const EmailCollectorRewardSuccessBottomSheet = sheetContent(() => {
  const { bottomSheetStore, emailCollectorStore } = useDependencies()
  const { messagesData, reward } = emailCollectorStore
  // Number is needed because a string would be joined and not added: '100' and 50 give 150. A
  // missing amount counts as 0, but text that isn't a number would make the whole total NaN. As
  // soon as there is one message the reward is ignored, even if the sum is 0.
  const bonusTotal = messagesData.length
    ? messagesData.reduce((sum, { bonusAmount }) => sum + Number(bonusAmount ?? 0), 0)
    : reward
  return (
    <BottomSheetVariants.PromoSmall
      showEvent={QVEvents.EMAIL_COLLECTOR_SUCCESS_BOTTOM_SHEET_SHOW}
      backDropColor={promo1}
      iconComponent={<WonCoins text={`+${groupDigits(bonusTotal)}`} coinSize={50} />}
      headline={i18n.t('EMAIL_VERIFIED')}
      description={i18n.t('EMAIL_COLLECTOR_SUCCESS_BS_DESC', { bonusTotal })}
      buttonComponent={
        <ButtonVariants.FilledButton
          text={i18n.t('GREAT')}
          textVariant="titleMedium"
          color={promo1}
          showEvent={QVEvents.EMAIL_COLLECTOR_SUCCESS_BS_GREAT_BUTTON_SHOW}
          clickEvent={QVEvents.EMAIL_COLLECTOR_SUCCESS_BS_GREAT_BUTTON_CLICK}
          onPress={() => bottomSheetStore.collapse()}
        />
      }
    />
  )
})
