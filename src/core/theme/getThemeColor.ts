/*
 * Resolves a colour name to a colour string in the theme that the caller passes. Names are checked
 * against fixed colours first, then against the set of known token names, and a known name is
 * turned into camel case to look it up.
 */
import type { AppColors } from './AppColors'

type ThemeColors = Record<keyof typeof AppColors, string>

const PALETTES = ['primary', 'secondary', 'tertiary', 'error'] as const
const TONES = [0, 10, 20, 30, 40, 50, 60, 70, 80, 90, 95, 98, 100] as const

/** Each is its token's, in kebab case or as it is. */
const ROLES = [
  'primary',
  'on-primary',
  'primary-surface',
  'on-primary-surface',
  'on-primary-container',
  'on-secondary',
  'secondary-surface',
  'on-secondary-surface',
  'secondary-container',
  'on-secondary-container',
  'custom-green',
  'custom-blue',
  'custom-yellow',
  'on-custom-green',
  'on-custom-blue',
  'on-custom-yellow',
  'onboarding-surface',
  'on-onboarding-surface',
  'dim-surface',
  'on-dim-surface',
  'on-christmas-container',
  'bronze',
  'silver',
  'gold',
  'on-error',
  'on-promo-1',
  'on-promo-2',
  'on-promo-3',
  'on-promo-4',
  'on-promo-5',
  'onPromo3',
  'promo1',
  'promo1Container',
  'promo1Fixed',
  'promo2',
  'promo2Container',
  'onPromo2Container',
  'promo3',
  'promo3Container',
  'promo3Fixed',
  'promo4',
  'promo4Container',
  'promo5',
  'promo5Container',
  'promo5Fixed',
  'primaryFixedVariant',
  'perGameBoosterButtonInactiveBottom',
  'perGameBoosterButtonInactiveMiddle',
  'perGameBoosterButtonInactiveTop',
] as const

const FIXED_COLORS = { grey: '#546560', white: '#ffffff' }

/** The names that texts take their colour by. */
export type ColorName =
  `${(typeof PALETTES)[number]}-${(typeof TONES)[number]}` | (typeof ROLES)[number] | keyof typeof FIXED_COLORS

/**
 * Holds the names as callers write them: 'tertiary-80' is in it, but 'tertiary80' and the bare
 * 'secondary' are not, so those two get the colour of plain text.
 */
const TOKEN_NAMES = new Set<string>([...PALETTES.flatMap(palette => TONES.map(tone => `${palette}-${tone}`)), ...ROLES])

/** Any other name gives the colour of plain text; without a name there is no colour. */
export function getThemeColor(colors: ThemeColors, name?: ColorName): string | undefined {
  if (!name) return undefined
  // Must come before the check of the token names, which lack 'grey' and 'white' and would turn
  // both into the colour of plain text.
  if (name in FIXED_COLORS) return FIXED_COLORS[name as keyof typeof FIXED_COLORS]
  if (!TOKEN_NAMES.has(name)) return colors.onPrimarySurface
  // Drops each hyphen and raises the character after it: 'on-promo-3' becomes 'onPromo3'. A digit
  // has no upper case, so 'tertiary-80' becomes 'tertiary80', and a name without hyphens stays as
  // it is.
  const token = name.replace(/-(.)/g, (_, letter) => letter.toUpperCase())
  return colors[token as keyof ThemeColors]
}
