/*
 * Shows the payout cards in pairs, since each takes half of a row. One amount can be paid, while
 * the other is disabled, has no option and carries a longer number, 1,250,000, to try the width.
 * The providers appear once with a title and once with a picture.
 */
import { View } from 'react-native'
import { settings } from '@/core/settings'
import { makePayoutOption } from '@/testing/records'
import { PayoutCategoryWithImage, PayoutCategoryWithTitle } from './PayoutCategory'
import { PayoutOptionCardCoinBase, PayoutOptionCardRevolut } from './PayoutOptionCard'

const nothing = () => {}
/**
 * Shared by both cards; a prop written after the spread, such as the second `bodyTitle`, wins over
 * the one from here.
 */
const texts = {
  headerTitle: '$5',
  bodyTitle: '5,000',
  bodyDesc: 'Paid to your account within a few days',
  onPress: nothing,
}

export const examples = {
  'Two amounts': () => (
    <View style={{ flexDirection: 'row' }}>
      <PayoutOptionCardCoinBase {...texts} option={makePayoutOption()} />
      <PayoutOptionCardRevolut {...texts} bodyTitle="1,250,000" buttonDisabled />
    </View>
  ),
  'Two providers': () => (
    <View style={{ flexDirection: 'row' }}>
      <PayoutCategoryWithTitle title="Vouchers of many shops" onPress={nothing} />
      <PayoutCategoryWithImage imageUri={`${settings.API_URL}/pictures/amazon.webp`} onPress={nothing} />
    </View>
  ),
}
