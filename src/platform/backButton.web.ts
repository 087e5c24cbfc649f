type Handler = () => boolean

const appHandlers: Handler[] = []
const phoneHandlers: Handler[] = []
let isListening = false
/** Whether the last press was for what the phone itself shows above the app, which hears nothing of it then. */
let isForPhone = false

function press(): boolean {
  const handlers = isForPhone ? phoneHandlers : appHandlers
  return handlers.findLast(handle => handle()) !== undefined
}

/**
 * A browser has its own back button, and the Escape key.
 */
export function onBackButton(handle: Handler, handlers = appHandlers): () => void {
  if (!isListening) listen()
  handlers.push(handle)
  return () => {
    handlers.splice(handlers.indexOf(handle), 1)
  }
}

/** For the simulated phone's own screens and dialogs. */
export const onPhonesBackButton = (handle: Handler) => onBackButton(handle, phoneHandlers)

/** React Native's modals lie beside the app. In a browser they close when Escape is released, and hear nothing else. */
const isModalsTurn = () => !isForPhone && document.querySelector('body > :not(#phone) [aria-modal="true"]') !== null

/**
 * A frame in the page has steps in the history too. When it has gone, going back through them would seem to do nothing:
 * one more step of the app's own lies in front of them.
 */
export function passOverFrames(lengthBefore: number) {
  if (history.length > lengthBefore) history.pushState(null, '')
}

function listen() {
  isListening = true
  const stepsBefore = history.length
  const begin = () => {
    isForPhone = phoneHandlers.length > 0
  }
  document.addEventListener('keydown', ({ key }) => {
    if (key !== 'Escape') return
    begin()
    if (!isModalsTurn()) press()
  })
  const endAtPhone = (event: KeyboardEvent) => event.key === 'Escape' && isForPhone && event.stopPropagation()
  window.addEventListener('keyup', endAtPhone, true)
  // A step of its own in the history, which going back takes: without a handler the user then leaves the page.
  history.pushState(null, '')
  window.addEventListener('popstate', () => {
    begin()
    const isForModal = isModalsTurn()
    if (isForModal) document.dispatchEvent(new KeyboardEvent('keyup', { key: 'Escape' }))
    if (isForModal || press()) history.pushState(null, '')
    else history.go(stepsBefore - history.length)
  })
}
