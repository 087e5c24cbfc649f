import { act } from '@testing-library/react'

/** The user was elsewhere and comes back. */
export function returnToApp() {
  act(() => {
    document.dispatchEvent(new Event('visibilitychange'))
  })
}
