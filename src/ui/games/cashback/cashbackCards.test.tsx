/*
 * Reads the whole text of IAPCard for different sums of pending and paid coins, with payouts open
 * or locked.
 */
import { makePartnerApp } from '@/testing/records'
import { renderScreen } from '@/testing/renderScreen'
import { setFields } from '@/testing/setFields'
import { startApp } from '@/testing/startApp'
import { IAPCard } from './IAPCard'

// The anchors matter: the second row ends at "How it works", which proves that locked payouts hide
// the quest button. 2,500 paid coins appear as the reward and again at the left end of the bar,
// before the 5,000. 6,000 are cut to the limit of 5,000, without bar or button. A limit of 0
// leaves the card empty.
test.each([
  [0, 0, 5000, false, /^1000 Coins for every \$1.*How it worksGet more cashback\?$/],
  [0, 0, 5000, true, /How it works$/],
  [500, 0, 5000, false, /^Your Coins Are on.*On it's way:500PendingGet more cashback\?Keep spending .* up to \$5 in/],
  [0, 2500, 5000, false, /^Spend More .* up to \$5 in .*Your Reward:2,5002,5005,000Get more cashback\?$/],
  [0, 6000, 5000, false, /^You Hit the Maximum Reward!.*Your Reward:5,000$/],
  [0, 0, 0, false, /^$/],
])('with %i coins pending and %i of %i paid, payouts locked: %s, the card reads %p', async (...row) => {
  const [pending, completed, max, isPayoutLocked, text] = row
  await startApp()
  // With 0.001 USD a coin, the limit of 5,000 coins turns into the $5 of the hints.
  setFields('ExchangeRateStore', { exchangeRate: { rate: 0.001, currency: 'USD' }, hasLoaded: true })
  const inAppPurchaseRewardConfig = {
    exchangeRate: 1000,
    maxLimitPerCampaignCoins: max,
    pendingRewards: { totalCoins: pending },
    completedRewards: { totalCoins: completed },
  }
  const { container } = await renderScreen(
    <IAPCard
      app={makePartnerApp({ eventConfigs: { inAppPurchaseRewardConfig } })}
      onPressHowItWorks={() => undefined}
      isIAPQuestEnabled
      isPayoutLocked={isPayoutLocked}
    />,
  )
  expect(container.textContent).toMatch(text)
})
