import type { TextStyle } from 'react-native'
import { getLocale } from '@/core/i18n/i18n'
import type { AppTheme } from '@/core/theme/appTheme'
import { type ColorName, getThemeColor } from '@/core/theme/getThemeColor'

/** All that a caller may change about a text: everything else comes from its step of the type scale. */
export interface TextPropsStyle {
  color?: ColorName
  /** Counts only together with a colour. */
  opacity?: number
  textAlign?: TextStyle['textAlign']
  textAlignVertical?: TextStyle['textAlignVertical']
  strikeThrough?: boolean
}

type Defaults = Pick<TextStyle, 'textAlign'>

export function convertPropsStyleToTextStyle(
  { colors }: AppTheme,
  style: TextPropsStyle = {},
  defaults: Defaults = { textAlign: 'left' },
): TextStyle {
  const { color, opacity, textAlign, textAlignVertical, strikeThrough } = style
  return {
    ...(color && { color: getThemeColor(colors, color) }),
    ...(color && opacity && { opacity }),
    ...(textAlignVertical && { textAlignVertical }),
    ...(strikeThrough && { textDecorationLine: 'line-through' }),
    textAlign: textAlign || alignmentHere(defaults),
  }
}

/** Japanese titles aren't centred. Only a text that would be asks the phone for its language. */
const alignmentHere = ({ textAlign }: Defaults) =>
  textAlign === 'left' || getLocale().startsWith('ja') ? 'left' : textAlign
