type Handler = () => boolean

const handlers: Handler[] = []

const press = ({ key }: { key: string }) => key === 'Escape' && handlers.findLast(handle => handle())

/** The phone's back button, in a browser the Escape key: the latest handler is asked first, until one returns true. */
export function onBackButton(handle: Handler): () => void {
  if (!handlers.length) document.addEventListener('keydown', press)
  handlers.push(handle)
  return () => {
    handlers.splice(handlers.indexOf(handle), 1)
    if (!handlers.length) document.removeEventListener('keydown', press)
  }
}
