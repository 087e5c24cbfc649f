import { type ComponentType, createElement, useEffect, useState } from 'react'
import { afterDrawing } from '@/util/afterDrawing'

type Parts = typeof import('./parts')

let loaded: Parts | undefined

/** In a browser these parts are a file of their own. One that couldn't be fetched is fetched anew. */
async function load(): Promise<Parts> {
  loaded = await import('./parts')
  return loaded
}

// Comes when the first screen shows. If it can't, whoever needs it tries again.
afterDrawing()
  .then(load)
  .catch(() => {})

/** A component that can be drawn once its file is there. Until then another one shows, or nothing. */
export function laterPart(name: keyof Parts, Meanwhile: ComponentType = () => null) {
  return () => {
    // `lazy` would keep the other one for a third of a second.
    const [parts, setParts] = useState(loaded)
    useEffect(() => {
      if (parts) return
      load().then(setParts, error =>
        // Thrown while drawing, it reaches whoever shows failures.
        setParts(() => {
          throw error
        }),
      )
    }, [parts])
    return createElement<object>(parts?.[name] ?? Meanwhile)
  }
}
