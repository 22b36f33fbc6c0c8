import type {ComponentProps} from 'react'
import {lazily} from './lazily'
import type {MapSurfaceProps} from './mapSurface.types'

const maps = {
  google: lazily<MapSurfaceProps>(() => import('./map/GoogleMap')),
  yandex: lazily<MapSurfaceProps>(() => import('./map/YandexMap')),
}

/** The map of the service that the clinic has chosen. Its code loads with the first map. */
export function MapSurface(props: ComponentProps<typeof maps.google>) {
  const ServiceMap = maps[props.kind]
  return <ServiceMap {...props} />
}
