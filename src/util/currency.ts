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

/** "$2.5", "3CHF", and "2.50€" with two decimals; without decimals the amount is written as it is given. */
export function getCurrencyString(currency = 'USD', amount: number | string = 0, decimals = 0): string {
  const text = decimals === 0 ? amount : Number(amount).toFixed(decimals)
  const symbolBefore = SYMBOLS_BEFORE_AMOUNT[currency]
  return symbolBefore ? `${symbolBefore}${text}` : `${text}${SYMBOLS_AFTER_AMOUNT[currency] ?? currency}`
}

/** What the brand calls its coins. */
export function getAppCurrency(): string {
  if (isTillmoss || isPellmark) return i18n.t('GEMS')
  return i18n.t(isDunnock ? 'TICKETS' : 'GENERAL_COINS')
}
