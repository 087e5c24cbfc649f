/** What a keyboard's user expects of a role, and React Native leaves out in browsers: there it only knows buttons. */
const KEYS: Record<string, string> = { link: 'Enter', checkbox: ' ', radio: ' ', switch: ' ', tab: ' ' }

export function pressByKeyboard() {
  const press = (event: KeyboardEvent) => {
    const target = event.target as HTMLElement
    const role = target.getAttribute('role')
    if (!role || KEYS[role] !== event.key || event.repeat) return
    // Neither does the page scroll, nor is what the target lies in pressed too.
    event.preventDefault()
    event.stopPropagation()
    target.click()
  }
  addEventListener('keydown', press, { capture: true })
}
