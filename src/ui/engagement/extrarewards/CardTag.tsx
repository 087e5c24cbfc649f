import { StyleSheet, View } from 'react-native'
import { appTheme } from '@/core/theme/appTheme'
import { type ColorName, getThemeColor } from '@/core/theme/getThemeColor'
import { TextVariants } from '@/ui/kit'

const { colors, sizes } = appTheme

interface Props {
  text: string
  /** Names of colours. */
  backgroundColor: ColorName
  textColor: ColorName
  /** Keeps the tag of a running clock from changing its size. */
  width?: number
}

/** A short text on a pill, for the header of a card. */
export const CardTag = ({ text, backgroundColor, textColor, width }: Props) => (
  <View style={[styles.tag, { width, backgroundColor: getThemeColor(colors, backgroundColor) }]}>
    <TextVariants.TitleExtraSmall text={text} style={{ color: textColor }} />
  </View>
)

const styles = StyleSheet.create({
  tag: { minWidth: sizes.spacing6, paddingHorizontal: sizes.spacing1, borderRadius: sizes.radius4 },
})
