/*
 * Shows the chosen reward with its logo, amount and conditions and passes the user's consent to
 * the chosen provider. The data comes from corePayoutStore; a deal gets extra lines and another
 * button text. The product type goes along with each of the three events.
 */
import { StyleSheet, View } from 'react-native'
import { EventDimensionKeys } from '@/core/analytics/eventVocabulary'
import { QVEvents } from '@/core/analytics/QVEvents'
import { i18n } from '@/core/i18n/i18n'
import { appTheme } from '@/core/theme/appTheme'
import { useDependencies } from '@/ui/hooks/useDependencies'
import { ButtonVariants, ImageViewWithLoader, LogoPanel, TextVariants } from '@/ui/kit'
import { BottomSheetVariants } from '@/ui/sheets/BottomSheetVariants'
import { sheetContent } from '@/ui/sheets/sheetContent'
import { isDeal } from '@/util/payout/productTypes'
import { useChosenProvider } from '../useChosenProvider'
import { useEventAbout } from '../useEventAbout'

const { colors, sizes } = appTheme
const { KV_PRODUCT_TYPE } = EventDimensionKeys

/** Asks whether the user really wants the chosen reward. */
export const ConfirmComponents = sheetContent(() => {
  const { payoutData, payoutOption } = useDependencies().corePayoutStore
  // The confirm handler is optional: with a provider that has none, a press starts nothing here.
  const provider = useChosenProvider()
  // The empty object lets the fields be read before the check for missing data further down.
  const { category, item, valueText = '' } = payoutData ?? {}
  const product = category?.optionType ?? 'unknown'
  // These hooks have to stay above the early return, since React needs the same hooks in the same
  // order on every render. That is why product needs a fallback for a payout that isn't there.
  const showEvent = useEventAbout(QVEvents.PAYOUT_SUCCESS_BOTTOMSHEET_SHOW, KV_PRODUCT_TYPE, product)
  const buttonShowEvent = useEventAbout(QVEvents.PAYOUT_SUCCESS_CONFIRM_BUTTON_SHOW, KV_PRODUCT_TYPE, product)
  const buttonClickEvent = useEventAbout(QVEvents.PAYOUT_SUCCESS_CONFIRM_BUTTON_CLICK, KV_PRODUCT_TYPE, product)
  if (!payoutData) return null

  const isLink = isDeal(item)
  // Unset parts leave a falsy entry, which is skipped when the lines are drawn. The general
  // sentence with amount and provider appears only if there is neither an end date nor terms. A
  // reward that is no deal and has just terms gives [undefined, terms, false, false], so a single
  // line. The text is also the React key, so the lines should differ from each other.
  const details = [
    item?.validityEnd,
    item?.voucherTos,
    isLink && i18n.t('AFFILIATE_LINK_DESC_NEW'),
    !item?.validityEnd &&
      !item?.voucherTos &&
      i18n.t('PAYOUT_CONFIRM_SUBTEXT', { amount: valueText, provider: category?.name }),
  ]
  return (
    <BottomSheetVariants.RewardSmall
      showEvent={showEvent}
      backDropColor={colors.primary}
      headlineComponent={<TextVariants.TitleLarge role="heading" text={i18n.t('PAYOUT_CONFIRM_PAYOUT')} />}
      iconComponent={
        <LogoPanel style={styles.panel}>
          <ImageViewWithLoader url={category?.imagePath} width={180} height={55} />
        </LogoPanel>
      }
      contentComponent={
        <View style={styles.details}>
          {isLink && <TextVariants.BodyLarge text={i18n.t('AFFILIATE_LINK_DESC')} style={CENTERED} />}
          <TextVariants.DisplayMedium text={valueText} style={CENTERED} />
          {details.map(text => !!text && <TextVariants.BodyLarge key={text} text={text} style={CENTERED} />)}
        </View>
      }
      buttonComponent={
        <ButtonVariants.FilledButton
          text={i18n.t(isLink ? 'AFFILIATE_LINK_BUTTON' : 'PAYOUT_CONFIRM_BUTTON_TEXT')}
          textVariant="titleMedium"
          showEvent={buttonShowEvent}
          clickEvent={buttonClickEvent}
          onPress={() => provider.onConfirmClick?.(payoutOption)}
        />
      }
    />
  )
})

/**
 * May stand below the component, as it is read only on rendering, when the module has been
 * evaluated.
 */
const CENTERED = { textAlign: 'center' } as const

const styles = StyleSheet.create({
  panel: { paddingHorizontal: sizes.spacing4 },
  details: { gap: sizes.spacing3 },
})
