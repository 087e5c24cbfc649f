import { StyleSheet, View } from 'react-native'
import { appTheme } from '@/core/theme/appTheme'
import { getThemeColor } from '@/core/theme/getThemeColor'
import { TextVariants } from '@/ui/kit'

const { colors, sizes } = appTheme

interface Props {
  text: string
  /** Names of colours. */
  backgroundColor: string
  textColor: string
  /** For a text that changes all the time. */
  width?: number
}

/** A few signs in the corner of a card. */
export const CardTag = ({ text, backgroundColor, textColor, width }: Props) => (
  <View style={[styles.tag, { width, backgroundColor: getThemeColor(colors, backgroundColor) }]}>
    <TextVariants.TitleExtraSmall text={text} style={{ color: textColor }} />
  </View>
)

const styles = StyleSheet.create({
  tag: { minWidth: sizes.spacing6, paddingHorizontal: sizes.spacing1, borderRadius: sizes.radius4 },
})
