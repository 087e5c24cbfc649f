import { i18n } from '@/core/i18n/i18n'
import { isDunnock, isPellmark, isTillmoss } from './brand'

type Symbols = Partial<Record<string, string>>

const SYMBOLS_BEFORE_AMOUNT: Symbols = {
  USD: '$',
  AUD: '$',
  CAD: '$',
  MXN: '$',
  NZD: '$',
  GBP: '£',
  ILS: '₪',
  INR: '₹',
  JPY: '¥',
  KRW: '₩',
  NGN: '₦',
  PHP: '₱',
  PYG: '₲',
  UAH: '₴',
  BRL: 'R$',
  NOK: 'kr',
}
const SYMBOLS_AFTER_AMOUNT: Symbols = { EUR: '€', CRC: '₡', PLN: 'zł', THB: '฿', VND: '₫' }

/** An amount of money, written as it is given: "$2.5", "5€", "3CHF". */
export function getCurrencyString(currency: string, amount: number | string): string {
  const symbolBefore = SYMBOLS_BEFORE_AMOUNT[currency]
  return symbolBefore ? `${symbolBefore}${amount}` : `${amount}${SYMBOLS_AFTER_AMOUNT[currency] ?? currency}`
}

/** What the brand calls its coins. */
export function getAppCurrency(): string {
  if (isTillmoss || isPellmark) return i18n.t('GEMS')
  return i18n.t(isDunnock ? 'TICKETS' : 'GENERAL_COINS')
}
