/*
 * Renders IAPCard with different pending and paid coins and checks its whole text. The last row
 * pays 6,000 coins against a limit of 5,600 and expects 5,600 to be shown.
 */
import { renderScreen } from '@/testing/renderScreen'
import { setFields } from '@/testing/setFields'
import { startApp } from '@/testing/startApp'
import { IAPCard } from './IAPCard'

test.each([
  [0, 0, /^Earn up to 10% back.* worth up to \$0.10 in rewards\.How it works$/],
  [300, 0, /^Your Coins Are on The Way.*On it's way:300PendingKeep spending .* up to \$5 in/],
  [300, 1000, /^Spend More .* up to \$5 in .*Your Reward:1,000On it's way:300Pending1,0005,600$/],
  [0, 6000, /^You Hit the Maximum Reward!.*Your Reward:5,600$/],
])('with %i coins pending and %i paid of 5,600 the card reads %p', async (pending, completed, text) => {
  await startApp()
  // Set before rendering, since the card returns null without a rate.
  setFields('ExchangeRateStore', { exchangeRate: { rate: 0.001, currency: 'USD' } })
  const config = {
    exchangeRate: 100,
    maxLimitPerCampaignCoins: 5600,
    pendingRewards: { totalCoins: pending },
    completedRewards: { totalCoins: completed },
  }
  const { container } = await renderScreen(
    <IAPCard inAppPurchaseRewardConfig={config} onPressHowItWorks={() => undefined} />,
  )
  // textContent joins neighbouring texts without spaces, hence patterns such as "300Pending".
  expect(container.textContent).toMatch(text)
})
