import { onPhonesBackButton } from '@/platform/backButton.web'
import type { AlertButton } from '@/platform/device'
import { launchApp } from './launchApp'

// What the phone itself shows: plain elements of the page, so that no part of the app is needed for them.

type Content = Node | string

export function element(tag: string, className: string, ...content: Content[]): HTMLElement {
  const node = document.createElement(tag)
  node.className = className
  node.append(...content)
  return node
}

export function button(text: Content, onPress: () => void, className = 'phone-button'): HTMLElement {
  const node = element('button', className, text)
  node.onclick = onPress
  return node
}

/** One of the Phosphor icons. */
export function icon({ body }: { body: string }, size = 16): HTMLElement {
  const node = element('i', 'phone-drawing')
  node.innerHTML = `<svg width="${size}" height="${size}" viewBox="0 0 256 256">${body}</svg>`
  return node
}

export function image(address: string, className: string): HTMLElement {
  const node = element('img', className) as HTMLImageElement
  node.src = address
  node.alt = ''
  // Without the stand-in backend there are no pictures.
  node.onerror = () => node.classList.add('phone-blank')
  return node
}

function show(node: HTMLElement): () => void {
  const screen = document.getElementById('phone') ?? document.body
  screen.append(node)
  return () => node.remove()
}

/** Lies over the app, which neither the back button nor the keyboard reaches meanwhile. */
function cover(node: HTMLElement, goBack: () => void): () => void {
  const focused = document.activeElement as HTMLElement | null
  const below = document.querySelectorAll<HTMLElement>('#phone > :not(.phone-home, .phone-toast, [inert])')
  const setInert = (isInert: boolean) => {
    for (const element of below) element.inert = isInert
  }
  setInert(true)
  const hide = show(node)
  const stopListening = onPhonesBackButton(() => {
    goBack()
    return true
  })
  return () => {
    stopListening()
    hide()
    setInert(false)
    focused?.focus({ preventScroll: true })
  }
}

export function showToast(text: string, duration: 'short' | 'long') {
  const toast = element('div', 'phone-toast', text)
  toast.setAttribute('role', 'status')
  setTimeout(show(toast), duration === 'short' ? 2000 : 3500)
}

export function showDialog(title: string, message: string, buttons: AlertButton[], onDismiss?: () => void) {
  const actions = buttons.map(({ text, onPress }) =>
    button(
      text,
      () => {
        close()
        onPress?.()
      },
      'phone-text-button',
    ),
  )
  const dialog = element(
    'div',
    'phone-dialog',
    element('h2', '', title),
    element('p', '', message),
    element('div', 'phone-actions', ...actions),
  )
  dialog.setAttribute('role', 'alertdialog')
  dialog.setAttribute('aria-label', title)
  dialog.tabIndex = -1
  const backdrop = element('div', 'phone-backdrop', dialog)
  const dismiss = () => {
    if (!onDismiss) return
    close()
    onDismiss()
  }
  const close = cover(backdrop, dismiss)
  dialog.focus()
  backdrop.onclick = event => event.target === backdrop && dismiss()
}

export const timeOfDay = () => new Date().toTimeString().slice(0, 5)

/** Ends the screen that covers the app. */
let leaveScreen: () => Promise<void> | void = () => {}

/** A screen of another app or of the phone: it takes the place of the one before, and the app is in the background. */
export async function openScreen(
  kind: string,
  draw: (redraw: () => void) => Content[],
  onLeave?: () => Promise<void> | void,
) {
  await leaveScreen()
  const screen = element('section', `phone-screen phone-${kind}`)
  const redraw = () => screen.replaceChildren(...draw(redraw))
  redraw()
  // On each of them the last button leads back.
  const close = cover(screen, () => (screen.lastElementChild as HTMLElement).click())
  document.body.classList.add('is-elsewhere')
  leaveScreen = () => {
    leaveScreen = () => {}
    document.body.classList.remove('is-elsewhere')
    close()
    return onLeave?.()
  }
  setAppInBackground(true)
}

let hasAppEnded = false

export function endApp() {
  hasAppEnded = true
}

export async function returnToApp() {
  await leaveScreen()
  if (hasAppEnded) launchApp()
  else setAppInBackground(false)
}

/** Tells the app what a browser tells a page that nobody sees any more. */
function setAppInBackground(isInBackground: boolean) {
  if ((document.visibilityState === 'hidden') === isInBackground) return
  if (isInBackground) Object.defineProperty(document, 'visibilityState', { configurable: true, value: 'hidden' })
  else Reflect.deleteProperty(document, 'visibilityState')
  document.dispatchEvent(new Event('visibilitychange'))
}
