import { lazy } from 'react'

/** In a browser these parts are a file of their own, which comes while the first screen shows. */
const loading = import('./parts')

/** A component that can be drawn once its file is there. */
export const laterPart = (name: keyof typeof import('./parts')) =>
  lazy(async () => ({ default: (await loading)[name] }))
