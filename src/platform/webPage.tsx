import {WebView, type WebViewMessageEvent} from 'react-native-webview'
import type {WebPageProps} from './webPage.types'

/** Nothing for a page that was given as a text. */
const getOrigin = (address: string) => /^https?:\/\/[^/?#]+/i.exec(address)?.[0]

/** Others are handed to the phone. A page that leads back to the app has arrived there already. */
const OPENED_ADDRESSES = ['http://*', 'https://*', 'vistule://*']

/** A page of the web within the app. */
export function WebPage({
  source,
  title,
  script,
  onMessage,
  onNavigate,
  isPrivate = false,
  style,
}: WebPageProps) {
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
      incognito={isPrivate}
      originWhitelist={OPENED_ADDRESSES}
      startInLoadingState
      style={style}
    />
  )
}
