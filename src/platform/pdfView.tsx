import {lazy, Suspense} from 'react'
import type {PdfViewProps} from './pdfView.types'

const Pdf = lazy(() => import('react-native-pdf'))

/** The pages of a document one below the other. Its code loads with the first one. */
export const PdfView = ({address, onError, loading, pageGap, style}: PdfViewProps) => (
  <Suspense fallback={loading}>
    <Pdf
      source={{uri: address}}
      spacing={pageGap}
      maxScale={5}
      trustAllCerts={false}
      renderActivityIndicator={() => <>{loading}</>}
      onError={onError}
      style={style}
    />
  </Suspense>
)
