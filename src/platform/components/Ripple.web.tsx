import type { RippleProps } from './Ripple'

/** What spreads from the finger on a phone. A browser shows nothing of the kind. */
export const Ripple = (_: RippleProps) => null
