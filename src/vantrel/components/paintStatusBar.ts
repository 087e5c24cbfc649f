import { StatusBar } from 'react-native'
import { appTheme } from '@/core/theme/appTheme'

const { primarySurface, secondary } = appTheme.colors

/** Phones that draw the app beneath their signs only take the colour of these: black on lilac, and white elsewhere. */
export function paintStatusBar(isLilac = false) {
  StatusBar.setBackgroundColor(isLilac ? secondary : primarySurface)
  StatusBar.setBarStyle(isLilac ? 'dark-content' : 'light-content')
}
