import {lazy, Suspense} from 'react'
import type {MapSurfaceProps} from './mapSurface.types'

const maps = {
  google: lazy(() => import('./map/GoogleMap')),
  yandex: lazy(() => import('./map/YandexMap')),
}

/** The map of the service that the clinic has chosen. Its code loads with the first map. */
export function MapSurface(props: MapSurfaceProps) {
  const ServiceMap = maps[props.kind]
  return (
    <Suspense fallback={null}>
      <ServiceMap {...props} />
    </Suspense>
  )
}
