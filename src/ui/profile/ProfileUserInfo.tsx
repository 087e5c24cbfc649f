/*
 * Shows the user's name and email on a line each, or a single fallback text if either is missing
 * or empty.
 */
import { View } from 'react-native'
import { TextVariants } from '@/ui/kit'
import type { TextPropsStyle } from '@/ui/kit/texts/textStyle'

interface Props {
  name?: string
  email?: string
  /** For users of whom not both are known. */
  fallbackText: string
  /**
   * Spread after the left alignment, so it can change that too.
   */
  textStyle?: TextPropsStyle
}

export const ProfileUserInfo = ({ name, email, fallbackText, textStyle }: Props) => (
  <View style={{ flexShrink: 1 }}>
    {(name && email ? [name, email] : [fallbackText]).map(text => (
      <TextVariants.TitleSmall key={text} text={text} numberOfLines={1} style={{ textAlign: 'left', ...textStyle }} />
    ))}
  </View>
)
