import { button, element, openScreen, returnToApp } from './phoneScreen'
import type { SimulatedPhone } from './SimulatedPhone'

export function openUsageSettings(phone: SimulatedPhone) {
  const { state } = phone
  return openScreen('settings', redraw => {
    const toggle = button(
      'Permit usage access',
      () => {
        state.isUsageAccessGranted = !state.isUsageAccessGranted
        phone.save()
        redraw()
      },
      'phone-switch',
    )
    toggle.setAttribute('role', 'switch')
    toggle.setAttribute('aria-checked', String(state.isUsageAccessGranted))
    return [
      element('h1', '', 'Usage access'),
      element('h2', '', 'Fernplay'),
      toggle,
      element('p', '', 'The app can then see which other apps you use, how often, and for how long.'),
      button('Back to the app', returnToApp),
    ]
  })
}
