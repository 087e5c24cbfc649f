/*
 * Centres one of two spinners in the room its parent leaves: the remote animation when
 * getAnimationUrl gives an address, else the plain Spinner, both in the primary colour.
 */
import { StyleSheet, View } from 'react-native'
import { appTheme } from '@/core/theme/appTheme'
import { RemoteAnimation } from '@/platform/components/RemoteAnimation'
import { getAnimationUrl } from '@/util/getAnimationUrl'
import { Spinner } from './Spinner'

const { primary } = appTheme.colors

/** Fills the room that is left while a whole screen is on its way. */
export function LoadingSpinner() {
  const address = getAnimationUrl('loading_spinner')
  return (
    <View style={styles.room}>
      {address ? (
        <RemoteAnimation
          address={address}
          colors={{ 'Foreground ring': primary, 'Background ring': primary }}
          style={styles.spinner}
        />
      ) : (
        <Spinner size={40} color={primary} />
      )}
    </View>
  )
}

/**
 * The animation takes a tenth of each side, but at least 40, the size of the plain spinner: in a
 * room 300 wide, 10% would be 30, so 40 holds.
 */
const styles = StyleSheet.create({
  room: { flex: 1, width: '100%', alignItems: 'center', justifyContent: 'center' },
  spinner: { width: '10%', height: '10%', minWidth: 40, minHeight: 40 },
})
