import { i18n } from '@/core/i18n/i18n'
import { getLogger } from '@/core/moduleLogger'
import type { PayoutOption, PayoutTypeData } from '@/core/payoutCatalogue'
import { getAppCurrency } from '../currency'
import { groupDigits } from '../numbers'
import { getKind } from './payoutCategories'
import { PayoutType } from './payoutTypes'

/** Where the value of a coin is read, if the catalogue has it: cash says it more truly than a voucher. */
const RATE_KINDS = [PayoutType.PAYPAL, PayoutType.HYPERWALLET_PAYPAL, PayoutType.TANGO]

export const getCoinName = getAppCurrency

/** The user's coins, or a dash where nobody knows them. */
export const formatBalance = (coins?: number) => (coins === undefined ? '–' : groupDigits(coins))

/** What screen readers say of a button that shows the user's coins and leads to where they come from. */
export const describeBalance = (coins?: number) =>
  i18n.t('NAVIGATION_WALLET') + (coins === undefined ? '' : `, ${groupDigits(coins)} ${getCoinName()}`)

export function getCoinsToMoney(coins: number, types: PayoutTypeData[]): { money: number; currency: string } {
  const rate = getLowestCashPayoutOptionAmountAndCoins(types)
  if (!rate.coins || !rate.amount) {
    getLogger().error('No payout found to convert the coins to money')
    return { money: 0, currency: rate.currency }
  }
  return { money: getRoundedValue((coins * rate.amount) / rate.coins), currency: rate.currency }
}

/** In the currency of the rate, with all its fractions. */
export function calculateCurrencyFromCoins(coins: number, rate: number): number {
  return coins * rate
}

export function getLowestCashPayoutOptionAmountAndCoins(types: PayoutTypeData[]) {
  const [preferred] = RATE_KINDS.flatMap(kind => types.find(type => getKind(type) === kind) ?? [])
  const source = preferred ?? types.find(({ options }) => options.length > 0)
  const option = getLowestPayoutOption(source?.options ?? [])
  return { amount: option?.payout?.amount ?? 0, coins: option?.units ?? 0, currency: option?.payout?.currency ?? '' }
}

/** The cheapest in money; of equal ones the last. */
export function getLowestPayoutOption(options: PayoutOption[]): PayoutOption | undefined {
  const amountOf = (option?: PayoutOption) => option?.payout?.amount ?? Number.POSITIVE_INFINITY
  return options.reduce<PayoutOption | undefined>(
    (lowest, option) => (amountOf(option) <= amountOf(lowest) ? option : lowest),
    undefined,
  )
}

/** The fewest coins that can be cashed out. */
export function getLowestPayoutUnits(types: PayoutTypeData[]): number | null {
  const prices = types.flatMap(({ options }) => options.flatMap(({ units }) => units ?? []))
  return prices.length > 0 ? prices.reduce((lowest, price) => Math.min(lowest, price)) : null
}

export function getRoundedValue(value: number): number {
  return Math.round(value * 100) / 100
}
