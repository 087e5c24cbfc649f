import { settings } from '@/core/settings'

let last: Promise<unknown> = Promise.resolve()

/** Tells the stand-in backend, one thing after the other, what a real one hears from the offerwall. */
export function tellBackend(path: string, content: object) {
  const request = {
    method: 'POST',
    headers: { 'Content-Type': 'application/json' },
    body: JSON.stringify(content),
  }
  last = last.then(() => fetch(settings.API_URL + path, request)).catch(() => {})
}

/** Ends when the backend has heard all of it. */
export const whenTold = () => last
