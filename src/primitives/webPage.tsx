import {useRef, useState} from 'react'
import {StyleSheet, View} from 'react-native'
import {WebView, type WebViewMessageEvent} from 'react-native-webview'
import type {WebViewErrorEvent} from 'react-native-webview/lib/WebViewTypes'
import type {WebPageProps} from './webPage.types'

/** Undefined for a page that was given as a text. */
const getOrigin = (address: string) => /^https?:\/\/[^/?#]+/i.exec(address)?.[0]

/** Only such addresses can be shown in the view. */
const isPage = (address: string) => /^(https?|about):/i.test(address)

/** A page of the web within the app. */
export function WebPage({
  source,
  title,
  script,
  onMessage,
  onNavigate,
  onLeave,
  renderFailure,
  isPrivate = false,
}: WebPageProps) {
  const view = useRef<WebView>(null)
  const [lives, setLives] = useState(1)
  const origin = 'address' in source ? getOrigin(source.address) : undefined

  const receive = ({nativeEvent: {url, data}}: WebViewMessageEvent) => {
    if (getOrigin(url) === origin) onMessage?.(data)
  }

  /** Answers whether the view may load the address itself. */
  const goTo = ({url}: {url: string}) => {
    if (isPage(url)) return true
    // A link back to the app has something to tell it.
    if (/^vistule:/i.test(url)) onNavigate?.(url)
    else onLeave?.(url)
    return false
  }

  /** A busy phone may load the address before `goTo` has answered "no". This brings back the page. */
  const comeBack = (event: WebViewErrorEvent) => {
    if (isPage(event.nativeEvent.url)) return
    event.preventDefault()
    view.current?.goBack()
  }

  return (
    <WebView
      key={lives}
      ref={view}
      source={'address' in source ? {uri: source.address} : source}
      accessibilityLabel={title}
      injectedJavaScript={script}
      onMessage={receive}
      onNavigationStateChange={({url}) => onNavigate?.(url)}
      incognito={isPrivate}
      // The view itself would ask first whether an app is there, and a phone tells that of few apps.
      originWhitelist={['*']}
      onShouldStartLoadWithRequest={goTo}
      onError={comeBack}
      renderError={() => (
        <View style={StyleSheet.absoluteFill}>{renderFailure(() => view.current?.reload())}</View>
      )}
      // A phone short of memory ends the page while another app is in front, and leaves a blank.
      onRenderProcessGone={() => setLives(lives + 1)}
      startInLoadingState
    />
  )
}
