import { AppColors } from './AppColors'
import { type ColorName, getThemeColor } from './getThemeColor'

/** Every token's colour is its own name here: many are the same white in the theme. */
const colors = Object.fromEntries(Object.keys(AppColors).map(token => [token, token])) as Record<
  keyof typeof AppColors,
  string
>

test.each([
  ['on-secondary-container', 'onSecondaryContainer'],
  ['on-promo-3', 'onPromo3'],
  ['onPromo3', 'onPromo3'],
  ['promo1Container', 'promo1Container'],
  ['tertiary-80', 'tertiary80'],
  ['grey', '#546560'],
  ['white', '#ffffff'],
  ['on-tertiary-surface', 'onPrimarySurface'],
  ['secondary', 'onPrimarySurface'],
  ['onPromo1', 'onPrimarySurface'],
  ['#B985FF', 'onPrimarySurface'],
  ['', undefined],
  [undefined, undefined],
])('the name %j gives %s', (name, color) => {
  expect(getThemeColor(colors, name as ColorName)).toBe(color)
})
