/*
 * Colours the status bar with an animated change, mixing in half-transparent black on request, and
 * keeps its content light.
 */
import { StatusBar } from 'react-native'
import { mergeColors } from './colors'

export function changeStatusBarColor(isTransparent: boolean, theme: { colors: { statusBar: string } }) {
  const { statusBar } = theme.colors
  StatusBar.setBackgroundColor(isTransparent ? mergeColors(statusBar, 'rgba(0, 0, 0, 0.5)') : statusBar, true)
  StatusBar.setBarStyle('light-content', true)
}
