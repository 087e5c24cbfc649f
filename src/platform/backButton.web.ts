type Handler = () => boolean

const handlers: Handler[] = []
let isListening = false

const press = () => handlers.findLast(handle => handle()) !== undefined

/**
 * A browser has its own back button, and the Escape key.
 */
export function onBackButton(handle: Handler): () => void {
  if (!isListening) listen()
  handlers.push(handle)
  return () => {
    handlers.splice(handlers.indexOf(handle), 1)
  }
}

/** React Native's modals lie beside the app. In a browser they close when Escape is released, and hear nothing else. */
const isModalOpen = () => document.querySelector('body > :not(#phone) [aria-modal="true"]') !== null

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
  document.addEventListener('keydown', ({ key }) => key === 'Escape' && !isModalOpen() && press())
  // A step of its own in the history, which going back takes: without a handler the user then leaves the page.
  history.pushState(null, '')
  window.addEventListener('popstate', () => {
    const isForModal = isModalOpen()
    if (isForModal) document.dispatchEvent(new KeyboardEvent('keyup', { key: 'Escape' }))
    if (isForModal || press()) history.pushState(null, '')
    else history.go(stepsBefore - history.length)
  })
}
