import { StyleSheet, View } from 'react-native'
import { appTheme } from '@/core/theme/appTheme'
import { Icon } from '@/ui/kit'
import type { Picture } from '@/ui/kit/Icon'

const { colors, sizes } = appTheme

interface Props {
  image: Picture
  /** Of the disc. */
  color?: string
  symbolColor?: string
}

/** The picture of a sheet that asks for something or explains it: a symbol on a disc. */
export const SheetSymbol = ({ image, color = colors.primary, symbolColor = colors.onPrimary }: Props) => (
  <View aria-hidden style={[styles.disc, { backgroundColor: color }]}>
    <Icon image={image} color={symbolColor} />
  </View>
)

const styles = StyleSheet.create({
  disc: {
    width: 50,
    height: 50,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: sizes.radiusCircle,
  },
})
