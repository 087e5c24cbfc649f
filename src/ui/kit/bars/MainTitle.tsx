import { type StyleProp, View, type ViewStyle } from 'react-native'
import { appTheme } from '@/core/theme/appTheme'
import { toTitleCase } from '@/util/texts'
import { TextVariants } from '../texts/TextVariants'

/** The line above a list. The bar of the same name is one of `AppBarVariants`. */
export function MainTitle({ title, style }: { title: string; style?: StyleProp<ViewStyle> }) {
  return (
    <View style={[{ marginTop: appTheme.sizes.spacing3 }, style]}>
      <TextVariants.TitleLarge role="heading" text={toTitleCase(title)} style={{ textAlign: 'left' }} />
    </View>
  )
}
