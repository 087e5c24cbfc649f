import type { ClickOffer } from '@/core/engagement'
import { useDependency } from '@/ui/hooks/useDependencies'
import { getCurrencyString } from '@/util/currency'
import { groupDigits } from '@/util/numbers'
import { getCoinName, getCoinsToMoney } from '@/util/payout/coinValue'

/** "12,000" as the phone writes it; empty for an offer without a reward. */
export function formatRewardCoins(offer?: ClickOffer | null): string {
  const amount = offer?.reward?.amount
  return typeof amount === 'number' ? groupDigits(amount) : ''
}

/** Writes into an offer's texts what it pays. */
export function useCoinsToRewardConversion() {
  const [corePayoutStore] = useDependency('CorePayoutStore')

  /** Empty as long as nothing is known that the coins could be cashed out for. */
  const formattedRewardAmount = (offer: ClickOffer) => {
    const { money, currency } = getCoinsToMoney(offer.reward?.amount ?? 0, corePayoutStore?.payoutTypes ?? [])
    return money ? getCurrencyString(currency, money) : ''
  }

  const decorateText = (text = '', offer?: ClickOffer | null) =>
    offer
      ? text
          .replaceAll('%reward.amount%', () => formatRewardCoins(offer))
          .replaceAll('%reward.coin.name%', () => getCoinName())
          .replaceAll('%reward.money%', () => formattedRewardAmount(offer))
      : text

  return { formattedRewardAmount, decorateText }
}
