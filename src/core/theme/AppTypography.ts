import type { TextStyle } from 'react-native'
import { i18n } from '../i18n/i18n'

/** The font of each weight, by the name under which the app loads it. */
export const AppFontFamily = {
  100: 'Kanit-Thin',
  200: 'Kanit-ExtraLight',
  300: 'Kanit-Light',
  400: 'Kanit-Regular',
  500: 'Kanit-Medium',
  600: 'Kanit-SemiBold',
  700: 'Kanit-Bold',
  800: 'Kanit-ExtraBold',
  900: 'Kanit-Black',
  highlight: 'RubikOne-Regular',
} as const

const step = (weight: keyof typeof AppFontFamily, fontSize: number, lineHeight: number, letterSpacing = 0) => ({
  fontFamily: AppFontFamily[weight],
  fontSize,
  letterSpacing,
  lineHeight,
})

/** The type scale: every text of the app is set in one of these steps. */
export const AppTypography = {
  displayLarge: step(900, 57, 80, -0.1425),
  displayLargeHighlight: step('highlight', 57, 80, -0.1425),
  displayMedium: step(900, 52, 45),
  displaySmall: step(900, 42, 44),
  headlineLarge: step(900, 32, 40),
  headlineMedium: step(700, 28, 32),
  headlineSmall: step(900, 24, 32),
  headlineSmallHighlight: step('highlight', 24, 32),
  titleLarge: step(900, 22, 28),
  titleMedium: step(700, 16, 20, 0.024),
  titleSmall: step(600, 12, 16, 0.012),
  titleExtraSmall: step(600, 10, 16),
  labelLarge: step(700, 14, 18, 0.014),
  labelLargeHighlight: step('highlight', 14, 18, 0.014),
  labelMedium: step(700, 12, 16, 0.06),
  labelSmall: step(700, 11, 16, 0.055),
  bodyLarge: step(400, 16, 24, 0.08),
  bodyMedium: step(300, 14, 20, 0.035),
  bodyMediumHighlight: step(700, 13, 20, 0.035),
  bodySmall: step(300, 12, 16, 0.048),
  bodyExtraSmall: step(300, 10, 12),
}

export type TypeStep = keyof typeof AppTypography

interface Font {
  fontFamily: (typeof AppFontFamily)[keyof typeof AppFontFamily]
  fontSize?: number
  lineHeight?: number
}

const WEIGHTS = Object.fromEntries(
  Object.entries(AppFontFamily).map(([weight, name]) => [name, weight as TextStyle['fontWeight']]),
)

/** Languages whose letters Kanit lacks. Rubik One has the Russian ones. */
const FOREIGN = ['ru', 'hi', 'ja', 'ko', 'zh']

/** The same in the phone's own font, where the app's lacks the letters of the language: else they come out thin. */
export function withLetters<Style extends Font>(style: Style): Omit<Style, 'fontFamily'> & TextStyle {
  const language = i18n.getLanguage()
  const isHighlight = style.fontFamily === AppFontFamily.highlight
  if (!FOREIGN.includes(language) || (isHighlight && language === 'ru')) return style
  return {
    ...style,
    fontFamily: 'sans-serif',
    fontWeight: isHighlight ? '900' : WEIGHTS[style.fontFamily],
    // Hindi has vowels above and below its letters, which a narrow line cuts off.
    ...(language === 'hi' && style.fontSize && { lineHeight: Math.max(style.lineHeight ?? 0, 1.4 * style.fontSize) }),
  }
}
