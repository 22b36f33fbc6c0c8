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

/** The chat's panel is in sight, and not put away or behind the PIN. */
export const PanelVisibleContext = createContext(true)

/** Shows a file of a message over everything, but never over what has taken the chat's place. */
export function FileViewer({kind, address, onClose}: FileViewerProps) {
  // A finger moves an enlarged picture, and turns the pages of a document.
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

/** A film has its controls at its foot, and a document its last lines. */
function AbovePhoneButtons({children}: PropsWithChildren) {
  const {bottom} = useSafeAreaInsets()
  return <View style={[styles.content, {paddingBottom: bottom}]}>{children}</View>
}

const styles = StyleSheet.create({
  content: {flex: 1, width: '100%', alignItems: 'center', justifyContent: 'center'},
})
