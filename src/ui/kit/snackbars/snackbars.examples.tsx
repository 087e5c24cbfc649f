/*
 * Sample views of the two notices, each in a box of fixed height because a notice is laid over its
 * container and gives it none. The second stays for 10 × 4000 ms, long enough to look at.
 */
import { View } from 'react-native'
import { TextVariants } from '../texts/TextVariants'
import { InfoSnackbar, SnackBarDuration } from './InfoSnackbar'
import { Snackbar } from './Snackbar'

export const examples = {
  'At the bottom': () => (
    <View style={{ height: 120 }}>
      <Snackbar style={{ backgroundColor: '#FFEEC3' }}>
        <TextVariants.BodyMedium
          text="Keep going! You need to earn coins before claiming"
          style={{ color: 'on-primary' }}
        />
      </Snackbar>
    </View>
  ),
  'By itself': () => (
    <View style={{ height: 100 }}>
      <InfoSnackbar text="Link copied" duration={10 * SnackBarDuration.LONG} />
    </View>
  ),
}
