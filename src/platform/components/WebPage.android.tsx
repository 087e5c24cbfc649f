import { useRef, useState } from 'react'
import { View } from 'react-native'
import WebView from 'react-native-webview'
import type { WebPageProps } from './WebPage'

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
