/** What a keyboard's user expects of a role, and React Native leaves out in browsers: there it only knows buttons. */
const KEYS: Record<string, string> = { link: 'Enter', checkbox: ' ', radio: ' ', switch: ' ', tab: ' ' }

export function pressByKeyboard() {
  const press = (event: KeyboardEvent) => {
    const target = event.target as HTMLElement
    const isForRole = KEYS[target.getAttribute('role') ?? ''] === event.key
    // A browser would press again and again, also what has the focus by then. A phone presses once.
    const isHeld = event.repeat && event.key === 'Enter'
    if (!isForRole && !isHeld) return
    // Neither does the page scroll, nor is what the target lies in pressed too.
    event.preventDefault()
    event.stopPropagation()
    if (!event.repeat) target.click()
  }
  addEventListener('keydown', press, { capture: true })
}
