import { type ReactNode, useDeferredValue } from 'react'

/** Lets the rest of the page show first. */
export const Later = ({ children }: { children: ReactNode }) => (useDeferredValue(true, false) ? children : null)
