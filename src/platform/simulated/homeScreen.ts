/*
 * Draws the phone's home screen, from which the app, the installed games and the usage settings
 * are opened. It can also let the night pass, after which a notice may appear that starts the app
 * anew with a link.
 */
import { settings } from '@/core/settings'
import { openGame, passTime } from './gameScreen'
import { iconOf } from './games'
import { launchApp } from './launchApp'
import { button, element, image, openScreen, returnToApp, timeOfDay } from './phoneScreen'
import type { SimulatedPhone } from './SimulatedPhone'
import { openUsageSettings } from './settingsScreen'

const MORNING = 8
/**
 * Both end up in the address of the fresh start, where the app's side reads them again.
 */
const NOTICE = { name: 'good_morning', link: 'fernplay://app/payouts' }

/** Where the phone's apps are opened. */
export function openHome(phone: SimulatedPhone) {
  // Belongs to this one opening of the home screen: it outlasts redraws, but the notice is gone
  // when the screen is opened again.
  let hasSlept = false
  return openScreen('apps', redraw => {
    const app = (name: string, icon: string, open: () => void) => {
      const tile = button(image(icon, 'phone-icon'), open, 'phone-tile')
      tile.append(name)
      return tile
    }
    const now = new Date()
    return [
      element('time', '', timeOfDay()),
      element('p', '', now.toLocaleDateString([], { weekday: 'long', day: 'numeric', month: 'long' })),
      button('Sleep until tomorrow', () => {
        // A day past the month's end rolls over into the next month. From 22:30 it is 570 minutes
        // until 8:00.
        const morning = new Date(now.getFullYear(), now.getMonth(), now.getDate() + 1, MORNING)
        passTime(phone, (morning.getTime() - now.getTime()) / 60_000)
        hasSlept = true
        redraw()
      }),
      ...(hasSlept && phone.state.hasPushNotices
        ? [
            button(
              element('span', '', 'Good morning! See what your coins can buy today.'),
              () => launchApp(NOTICE),
              'phone-choice',
            ),
          ]
        : []),
      element(
        'div',
        'phone-tiles',
        app('Fernplay', `${settings.API_URL}/pictures/fernplay.png`, returnToApp),
        ...phone.installedApps.map(game => app(game.name, iconOf(game), () => openGame(phone, game))),
        app('Settings', `${settings.API_URL}/pictures/settings.png`, () => openUsageSettings(phone)),
      ),
    ]
  })
}
