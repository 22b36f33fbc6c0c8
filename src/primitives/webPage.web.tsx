import {useEffect, useEffectEvent, useRef, useState} from 'react'
import {ActivityIndicator, StyleSheet, View} from 'react-native'
import {keepBackFromFrame} from '@/platform/back.web'
import type {WebPageProps} from './webPage.types'

/** How a page without rights of its own signs its messages. */
const NO_ORIGIN = 'null'

/** Pages of the app's own address would reach into the app if they kept their rights. */
function getOrigin(source: WebPageProps['source']) {
  if ('html' in source) return NO_ORIGIN
  const {origin} = new URL(source.address)
  return origin === window.location.origin ? NO_ORIGIN : origin
}

/** The phone's web view gives its pages this object. */
const bridge = `<script>
window.ReactNativeWebView = {postMessage: text => parent.postMessage(text, '*')}
</script>`

/** A sandboxed frame in place of the phone's web view. */
export function WebPage({source, title, onMessage, onNavigate}: WebPageProps) {
  const frame = useRef<HTMLIFrameElement>(null)
  const [isLoading, setIsLoading] = useState(true)
  const loads = useRef(0)
  const origin = getOrigin(source)
  const rights = 'allow-scripts allow-forms allow-popups'

  const receive = useEffectEvent((message: MessageEvent) => {
    if (message.source !== frame.current?.contentWindow) return
    // A page that took the place of a given text has no origin either, and must not speak for it.
    if ('html' in source && loads.current > 1) return
    const {data} = message
    if (typeof data === 'string') {
      if (message.origin === origin) onMessage?.(data)
    } else if (data?.type === 'navigation' && typeof data.url === 'string') {
      // A page may speak of its own address only; one without an origin can't prove which that is.
      const isOwnAddress =
        message.origin === NO_ORIGIN
          ? origin === NO_ORIGIN
          : data.url.startsWith(`${message.origin}/`)
      if (isOwnAddress) onNavigate?.(data.url)
    }
  })

  useEffect(() => {
    const listen = (message: MessageEvent) => receive(message)
    window.addEventListener('message', listen)
    return () => window.removeEventListener('message', listen)
  }, [])

  // It may go with a page that it has only begun to load.
  useEffect(() => keepBackFromFrame, [])

  return (
    <View style={styles.page}>
      <iframe
        ref={frame}
        title={title}
        sandbox={origin === NO_ORIGIN ? rights : `${rights} allow-same-origin`}
        onLoad={() => {
          if (loads.current++) keepBackFromFrame()
          setIsLoading(false)
        }}
        style={frameStyle}
        {...('html' in source
          ? {srcDoc: source.html.replace('<head>', `<head>${bridge}`)}
          : {src: source.address})}
      />
      {isLoading && <ActivityIndicator style={styles.spinner} />}
    </View>
  )
}

const frameStyle = {flex: 1, border: 0} as const

const styles = StyleSheet.create({
  page: {flex: 1},
  spinner: {position: 'absolute', top: 0, right: 0, bottom: 0, left: 0},
})
