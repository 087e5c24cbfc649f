/*
 * Shows a page in an iframe and keeps in step with it through `message` events. Each report that
 * passes the checks in `hear` goes to `allows` and then to `onNavigate`, and either can turn it
 * down. The frame then goes back to the last page let through; otherwise the new address is
 * remembered and the page gets its script in reply.
 */
import { useEffect, useEffectEvent, useRef, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { passOverFrames } from '../backButton.web'
import type { WebPageProps } from './WebPage'

/**
 * Here a frame. Only the pages of the stand-in backend tell it where they are, and run
 * the scripts that it hands them.
 */
export function WebPage({ address, scriptFor, allows, onNavigate, placeholder, style }: WebPageProps) {
  const frame = useRef<HTMLIFrameElement>(null)
  const current = useRef(address)
  const [first] = useState(address)
  const [hasLoaded, setHasLoaded] = useState(false)

  const hear = useEffectEvent(({ source, origin, data }: MessageEvent) => {
    const page = frame.current?.contentWindow
    if (!page || source !== page || !URL.canParse(data?.address) || new URL(data.address).origin !== origin) return
    const url: string = data.address
    let isStopped = url !== first && allows?.(url) === false
    // The flag is read right after this call, so `stopLoading` has an effect only while
    // `onNavigate` runs.
    if (!isStopped) onNavigate?.({ url }, { stopLoading: () => (isStopped = true) })
    if (isStopped) {
      if (frame.current) frame.current.src = current.current
      return
    }
    current.current = url
    if (frame.current && data.title) frame.current.title = data.title
    page.postMessage({ script: scriptFor?.(url) ?? '' }, origin)
  })

  useEffect(() => {
    const listener = (event: MessageEvent) => hear(event)
    window.addEventListener('message', listener)
    return () => window.removeEventListener('message', listener)
  }, [])

  useEffect(() => {
    const steps = history.length
    return () => passOverFrames(steps)
  }, [])

  return (
    <View style={[{ flex: 1 }, style]}>
      <iframe
        ref={frame}
        src={first}
        title={first}
        // A page can't take the place of the app.
        sandbox="allow-scripts allow-same-origin allow-forms allow-popups"
        style={{ flex: 1, border: 0, background: '#fff' }}
        onLoad={() => setHasLoaded(true)}
      />
      {!hasLoaded && <View style={StyleSheet.absoluteFill}>{placeholder}</View>}
    </View>
  )
}
