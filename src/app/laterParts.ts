import { type ComponentType, createElement, useEffect, useState } from 'react'
import { i18n } from '@/core/i18n/i18n'
import { getLogger } from '@/core/moduleLogger'
import { platform } from '@/platform/platform'
import { afterDrawing } from '@/util/afterDrawing'

type Parts = typeof import('./parts')

/** Milliseconds between attempts to fetch what the user waits for. */
const PAUSE = 2000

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
      let nextTry: ReturnType<typeof setTimeout>
      const fetchParts = (onFailure?: (error: unknown) => void) =>
        load().then(setParts, error => {
          onFailure?.(error)
          nextTry = setTimeout(fetchParts, PAUSE)
        })
      fetchParts(tell)
      return () => clearTimeout(nextTry)
    }, [parts])
    return createElement<object>(parts?.[name] ?? Meanwhile)
  }
}

function tell(error: unknown) {
  getLogger().error('Could not load a part of the app', error)
  platform.notices.toast(i18n.t('NO_NETWORK_DIALOG_TITLE'), 'long')
}
