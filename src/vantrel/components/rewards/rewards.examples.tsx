/*
 * Shows the reward cards and tickets in their telling states, together with the view for a reward
 * that failed to load.
 */
import { View } from 'react-native'
import { settings } from '@/core/settings'
import { makePayoutCategory, makePayoutOption } from '@/testing/records'
import { FailedLoad } from '../FailedLoad'
import { RewardCard } from './RewardCard'
import { RewardTicket } from './RewardTicket'

/**
 * A function, so the address is put together when an example renders and not when the module
 * loads.
 */
const logo = () => `${settings.API_URL}/pictures/paypal.webp`
const reward = { title: 'PayPal', currency: 'USD', amount: 5, requiredCoins: 5000, onPress: () => {} }

/**
 * The first two cards stand on either side of the limit: 5000 coins light up the stub, 4999 don't.
 * The third tests a long title, large numbers and an empty bar.
 */
export const examples = {
  'In the list': () => (
    <View style={{ gap: 8 }}>
      <RewardCard {...reward} image={logo()} availableCoins={5000} />
      <RewardCard {...reward} image={logo()} availableCoins={4999} />
      <RewardCard
        {...reward}
        title="Lebensmitteleinzelhandelsgutschein"
        currency="CHF"
        amount={1250}
        requiredCoins={1_234_567}
        availableCoins={0}
      />
    </View>
  ),
  Affordable: () => (
    <RewardTicket isAffordable option={makePayoutOption()} category={makePayoutCategory({ imagePath: logo() })} />
  ),
  'Too expensive, without a picture': () => <RewardTicket isAffordable={false} option={makePayoutOption()} />,
  'Not to be had': () => <FailedLoad hasFailed load={() => {}} />,
}
