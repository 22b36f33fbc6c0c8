import {WebView, type WebViewMessageEvent} from 'react-native-webview'
import type {WebPageProps} from './webPage.types'

/** Nothing for a page that was given as a text. */
const getOrigin = (address: string) => /^https?:\/\/[^/?#]+/i.exec(address)?.[0]

/** A page of the web within the app. */
export function WebPage({source, title, script, onMessage, onNavigate, style}: WebPageProps) {
  const origin = 'address' in source ? getOrigin(source.address) : undefined

  const receive = ({nativeEvent: {url, data}}: WebViewMessageEvent) => {
    if (getOrigin(url) === origin) onMessage?.(data)
  }

  return (
    <WebView
      source={'address' in source ? {uri: source.address} : source}
      accessibilityLabel={title}
      injectedJavaScript={script}
      onMessage={receive}
      onNavigationStateChange={({url}) => onNavigate?.(url)}
      startInLoadingState
      style={style}
    />
  )
}
