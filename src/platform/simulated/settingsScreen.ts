/*
 * Draws a settings screen with a switch for usage access and a choice of language. Both write into
 * the phone's shared state and save it at once, so other code that reads the state sees the
 * change.
 */
import { button, element, openScreen, returnToApp } from './phoneScreen'
import type { SimulatedPhone } from './SimulatedPhone'

const LANGUAGES = 'en de es fi fr hi id it ja ko nl no pl pt ru tr zh'.split(' ')

export function openUsageSettings(phone: SimulatedPhone) {
  const { state } = phone
  return openScreen('settings', redraw => {
    const toggle = button(
      'Permit usage access',
      () => {
        state.isUsageAccessGranted = !state.isUsageAccessGranted
        phone.save()
        // The label and `aria-checked` are set only while drawing, so the new state shows after a
        // redraw.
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
      element('h2', '', 'Language'),
      chooseLanguage(phone),
      button('Back to the app', returnToApp),
    ]
  })
}

/** The first is the one that the phone speaks. */
function chooseLanguage(phone: SimulatedPhone): HTMLElement {
  // The set keeps the first of equal entries: a phone with `de, en` offers `de, en, es, fi` and so
  // on, and the select starts on `de`.
  const options = [...new Set([...phone.languages, ...LANGUAGES])].map(
    language => new Option(new Intl.DisplayNames(language, { type: 'language' }).of(language), language),
  )
  const choice = element('select', 'phone-field', ...options) as HTMLSelectElement
  choice.ariaLabel = 'Language'
  choice.onchange = () => {
    phone.state.language = choice.value
    phone.save()
  }
  return choice
}
