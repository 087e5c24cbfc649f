import { i18n } from '@/core/i18n/i18n'
import { getAppCurrency } from '@/util/currency'
import type { CashbackView } from '@/util/games/cashback'

/** How things stand with the user's purchases in a game; while more can be earned, the hint says so. */
export function getStatusWords({ hasReachedLimit, hasAnyPending }: CashbackView, hint: string) {
  if (hasReachedLimit) return { title: i18n.t('IAP_MAX_REWARD_TITLE'), text: i18n.t('IAP_MAX_REWARD_DESCRIPTION') }
  if (!hasAnyPending) return { title: i18n.t('IAP_CARD_SPEND_MORE'), text: hint }
  const currency = getAppCurrency()
  return {
    title: i18n.t('IAP_CARD_GEMS_ON_THE_WAY', { currency }),
    text: i18n.t('IAP_CARD_PURCHASE_DETECTED', { currency }),
  }
}
