import {useState} from 'react'
import {MediaViewer} from './MediaViewer'
import {PdfViewer} from './PdfViewer'
import {Player} from './Player'
import {ZoomableImage} from './ZoomableImage'

interface FileViewerProps {
  kind: 'image' | 'video' | 'pdf'
  address: string
  onClose: () => void
}

/** Shows a file of a message over everything. */
export function FileViewer({kind, address, onClose}: FileViewerProps) {
  // A finger moves an enlarged picture, and turns the pages of a document.
  const [isFingerTaken, setIsFingerTaken] = useState(false)
  return (
    <MediaViewer isSwipeOff={isFingerTaken} onClose={onClose}>
      {kind === 'image' && <ZoomableImage source={address} onZoom={setIsFingerTaken} />}
      {kind === 'video' && <Player address={address} onLeaveFullScreen={onClose} />}
      {kind === 'pdf' && (
        <PdfViewer address={address} onAtTop={isAtTop => setIsFingerTaken(!isAtTop)} />
      )}
    </MediaViewer>
  )
}
