import { createElement, lazy, useState } from 'react'

type Parts = typeof import('./parts')

/** In a browser these parts are a file of their own, which comes while the first screen shows. */
const loading = import('./parts')
let loaded: Parts | undefined
loading.then(parts => {
  loaded = parts
})

/** A component that can be drawn once its file is there: from then on at once, without an empty page before it. */
export function laterPart(name: keyof Parts) {
  const Later = lazy(async () => ({ default: (await loading)[name] }))
  return () => {
    const [Part] = useState(() => loaded?.[name] ?? Later)
    return createElement(Part)
  }
}
