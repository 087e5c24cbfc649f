import { type ReactNode, useRef, useState } from 'react'
import { type StyleProp, View, type ViewStyle } from 'react-native'
import WebView from 'react-native-webview'

export interface PageFailure {
  /** As Android numbers them: -2 stands for a host that can't be found. */
  code: number
  description: string
}

export interface WebPageProps {
  /** The first page; another one wants another `key`. */
  address: string
  /** Sent with the request for the first page only. A browser's frame can't send any. */
  headers?: Record<string, string>
  /** What runs in a page that has loaded. */
  scriptFor?: (address: string) => string
  /** Whether a page that the user comes to may open; the first one always may. */
  allows?: (address: string) => boolean
  onNavigate?: (page: { url: string }, view: { stopLoading(): void }) => void
  onError?: (failure: PageFailure) => void
  /** Shows until the first page does. */
  placeholder?: ReactNode
  style?: StyleProp<ViewStyle>
}

/** A page of the web inside the app. */
export function WebPage({
  address,
  headers,
  scriptFor,
  allows,
  onNavigate,
  onError,
  placeholder,
  style,
}: WebPageProps) {
  const view = useRef<WebView>(null)
  // Another object would load the first page again.
  const [source] = useState({ uri: address, headers })
  const run = (script: string) => view.current?.injectJavaScript(`${script}\ntrue`)

  return (
    <WebView
      ref={view}
      source={source}
      style={style}
      startInLoadingState
      renderLoading={() => <View style={{ position: 'absolute', inset: 0 }}>{placeholder}</View>}
      // The page in which the phone itself says what is wrong, in the user's language, is to be seen.
      renderError={() => <View />}
      // Otherwise the view itself hands what it can't show to the phone, whatever app that opens.
      originWhitelist={['*']}
      onShouldStartLoadWithRequest={({ url }) => {
        if (url === address) return true
        if (allows?.(url) === false) return false
        if (/^(https?|about):/i.test(url)) return true
        if (view.current) onNavigate?.({ url }, view.current)
        return false
      }}
      onNavigationStateChange={({ url }) => view.current && onNavigate?.({ url }, view.current)}
      onLoadEnd={({ nativeEvent }) => scriptFor && run(scriptFor(nativeEvent.url))}
      // There is one window: what wants a new one opens in it, if it is allowed.
      onOpenWindow={({ nativeEvent }) => run(`location.href = ${JSON.stringify(nativeEvent.targetUrl)}`)}
      onError={({ nativeEvent }) => onError?.(nativeEvent)}
    />
  )
}
