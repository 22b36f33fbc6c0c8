import {createContext, type PropsWithChildren, useContext, useState} from 'react'
import {StyleSheet, View} from 'react-native'
import {useSafeAreaInsets} from 'react-native-safe-area-context'
import {MediaViewer} from './MediaViewer'
import {PdfViewer} from './PdfViewer'
import {Player} from './Player'
import {ZoomableImage} from './ZoomableImage'

interface FileViewerProps {
  kind: 'image' | 'video' | 'pdf'
  address: string
  onClose: () => void
}

/** False while the chat is minimised or behind the PIN. */
export const PanelVisibleContext = createContext(true)

/** Shows a file of a message over everything, but only while the chat itself is shown. */
export function FileViewer({kind, address, onClose}: FileViewerProps) {
  // A swipe moves an enlarged picture or scrolls a document, and mustn't close the viewer then.
  const [isFingerTaken, setIsFingerTaken] = useState(false)
  if (!useContext(PanelVisibleContext)) return null

  return (
    <MediaViewer isSwipeOff={isFingerTaken} onClose={onClose}>
      {kind === 'image' && <ZoomableImage source={address} onZoom={setIsFingerTaken} />}
      {kind !== 'image' && (
        <AbovePhoneButtons>
          {kind === 'video' ? (
            <Player address={address} onLeaveFullScreen={onClose} />
          ) : (
            <PdfViewer address={address} onAtTop={isAtTop => setIsFingerTaken(!isAtTop)} />
          )}
        </AbovePhoneButtons>
      )}
    </MediaViewer>
  )
}

/** Keeps a film's controls and a document's last lines above the phone's own buttons. */
function AbovePhoneButtons({children}: PropsWithChildren) {
  const {bottom} = useSafeAreaInsets()
  return <View style={[styles.content, {paddingBottom: bottom}]}>{children}</View>
}

const styles = StyleSheet.create({
  content: {flex: 1, width: '100%', alignItems: 'center', justifyContent: 'center'},
})
