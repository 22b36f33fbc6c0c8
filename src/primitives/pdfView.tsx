import {lazy, Suspense, useRef} from 'react'
import type {PdfViewProps} from './pdfView.types'

const Pdf = lazy(() => import('react-native-pdf'))

/** The pages of a document one below the other. Its code loads with the first one. */
export function PdfView({address, onError, onAtTop, loading, pageGap, style}: PdfViewProps) {
  const place = useRef({page: 1, scale: 1})
  const move = (change: {page: number} | {scale: number}) => {
    Object.assign(place.current, change)
    onAtTop?.(place.current.page === 1 && place.current.scale === 1)
  }
  return (
    <Suspense fallback={loading}>
      <Pdf
        source={{uri: address}}
        spacing={pageGap}
        maxScale={5}
        trustAllCerts={false}
        renderActivityIndicator={() => <>{loading}</>}
        onPageChanged={page => move({page})}
        onScaleChanged={scale => move({scale})}
        onError={onError}
        style={style}
      />
    </Suspense>
  )
}
