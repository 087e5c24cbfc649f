type Handler = () => boolean

const handlers: Handler[] = []
let isListening = false

const press = () => handlers.findLast(handle => handle()) !== undefined

/**
 * The phone's back button, in a browser its own one or the Escape key: the latest handler is asked first, until one
 * returns true.
 */
export function onBackButton(handle: Handler): () => void {
  if (!isListening) listen()
  handlers.push(handle)
  return () => {
    handlers.splice(handlers.indexOf(handle), 1)
  }
}

function listen() {
  isListening = true
  document.addEventListener('keydown', ({ key }) => key === 'Escape' && press())
  // A step of its own in the history, which going back takes: without a handler the user then leaves the page.
  history.pushState(null, '')
  window.addEventListener('popstate', () => {
    if (press()) history.pushState(null, '')
    else history.back()
  })
}
