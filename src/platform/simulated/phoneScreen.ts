import type { AlertButton } from '@/platform/device'

/** What the phone shows over the app: plain elements of the page, so that no part of the app is needed for it. */

function element(tag: string, className: string, ...content: (Node | string)[]): HTMLElement {
  const node = document.createElement(tag)
  node.className = className
  node.append(...content)
  return node
}

function button(text: string, onPress: () => void): HTMLElement {
  const node = element('button', 'phone-button', text)
  node.onclick = onPress
  return node
}

function show(node: HTMLElement): () => void {
  const screen = document.getElementById('phone') ?? document.body
  screen.append(node)
  return () => node.remove()
}

export function showToast(text: string, duration: 'short' | 'long') {
  const toast = element('div', 'phone-toast', text)
  toast.setAttribute('role', 'status')
  setTimeout(show(toast), duration === 'short' ? 2000 : 3500)
}

export function showDialog(title: string, message: string, buttons: AlertButton[], onDismiss?: () => void) {
  const actions = buttons.map(({ text, onPress }) =>
    button(text, () => {
      close()
      onPress?.()
    }),
  )
  const dialog = element(
    'div',
    'phone-dialog',
    element('h2', '', title),
    element('p', '', message),
    element('div', 'phone-actions', ...actions),
  )
  dialog.setAttribute('role', 'alertdialog')
  const backdrop = element('div', 'phone-backdrop', dialog)
  const close = show(backdrop)
  if (onDismiss) {
    backdrop.onclick = event => {
      if (event.target !== backdrop) return
      close()
      onDismiss()
    }
  }
}

/**
 * A screen of another app or of the phone's settings. The app is in the background until the user leaves it; an action
 * that opens the next app only closes it.
 */
export function showOtherApp(
  title: string,
  picture: string,
  actions: (refresh: () => void, close: () => void) => (string | [string, () => void])[],
  onLeave: () => void,
) {
  const screen = element('div', 'phone-app')
  const close = show(screen)
  const leave = () => {
    close()
    setAppInBackground(false)
    onLeave()
  }
  const refresh = () => {
    const icon = element('img', 'phone-icon') as HTMLImageElement
    icon.src = picture
    const lines = actions(refresh, close).map(line =>
      typeof line === 'string' ? element('p', '', line) : button(...line),
    )
    screen.replaceChildren(
      ...(picture ? [icon] : []),
      element('h2', '', title),
      ...lines,
      button('Back to the app', leave),
    )
  }
  refresh()
  setAppInBackground(true)
}

export function showHomeScreen() {
  setAppInBackground(true)
  show(
    element(
      'div',
      'phone-app',
      element('h2', '', 'The app is closed'),
      button('Open it again', () => location.reload()),
    ),
  )
}

/** Tells the app what a browser tells a page that nobody sees any more. */
function setAppInBackground(isInBackground: boolean) {
  if ((document.visibilityState === 'hidden') === isInBackground) return
  if (isInBackground) Object.defineProperty(document, 'visibilityState', { configurable: true, value: 'hidden' })
  else Reflect.deleteProperty(document, 'visibilityState')
  document.dispatchEvent(new Event('visibilitychange'))
}
