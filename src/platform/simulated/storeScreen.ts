/*
 * Shows a game's store page, with a button that opens the game if it is installed and installs it
 * otherwise.
 */
import { openGame } from './gameScreen'
import { iconOf, type SimulatedApp } from './games'
import { button, element, image, openScreen, returnToApp } from './phoneScreen'
import type { SimulatedPhone } from './SimulatedPhone'

export function openStore(phone: SimulatedPhone, app: SimulatedApp) {
  return openScreen('store', redraw => [
    element(
      'header',
      '',
      image(iconOf(app), 'phone-icon'),
      element('div', '', element('h1', '', app.name), element('p', '', `${app.category} · 4.6 stars`)),
    ),
    phone.state.installed[app.packageName]
      ? button('Open the game', () => openGame(phone, app))
      : button('Install', () => {
          // Must come before the redraw, which looks at `installed` again to swap the button for
          // the one that opens the game.
          phone.install(app)
          redraw()
        }),
    element('h2', '', 'About this game'),
    element('p', '', app.description),
    button('Back to the app', returnToApp, 'phone-text-button'),
  ])
}
