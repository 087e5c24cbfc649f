/*
 * Puts a status bar before the app's root element and a home button after it. The bar's clock
 * reads the page's `Date`, so it follows the simulated time when that jumps ahead.
 */
import battery from '@iconify-icons/ph/battery-high-fill'
import signal from '@iconify-icons/ph/cell-signal-full-fill'
import wifi from '@iconify-icons/ph/wifi-high-fill'
import { StatusBar } from 'react-native'
import { openHome } from './homeScreen'
import { button, element, icon, timeOfDay } from './phoneScreen'
import type { SimulatedPhone } from './SimulatedPhone'

/** The phone's own edges around the app: the time above, the way home below. */
export function addFrame(phone: SimulatedPhone) {
  const time = element('time', '')
  const icons = [wifi, signal, battery].map(drawing => icon(drawing))
  const bar = element('div', 'phone-status', time, element('span', '', ...icons))
  const tick = () => {
    const now = timeOfDay()
    // Four checks a second show a jump soon, while the page is touched only when the minute
    // changes.
    if (time.textContent !== now) time.textContent = now
  }
  tick()
  setInterval(tick, 250)

  const home = button('', () => openHome(phone), 'phone-home')
  home.title = 'Home'
  home.setAttribute('aria-label', 'Home')
  const app = document.getElementById('root')
  app?.before(bar)
  app?.after(home)

  // In a browser this does nothing by itself.
  StatusBar.setBarStyle = style => {
    // Any style but `dark-content` gives white, the default style included.
    bar.style.setProperty('--on-app-surface', style === 'dark-content' ? '#000' : '#fff')
  }
}
