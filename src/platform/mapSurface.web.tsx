import {lazy, Suspense} from 'react'
import type {MapSurfaceProps} from './mapSurface.types'

const LeafletMap = lazy(() => import('./map/LeafletMap.web'))

/** One map stands for both services in a browser. Its code loads with the first map. */
export const MapSurface = (props: MapSurfaceProps) => (
  <Suspense fallback={null}>
    <LeafletMap {...props} />
  </Suspense>
)
