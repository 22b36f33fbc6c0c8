import {lazily} from './lazily'
import type {MapSurfaceProps} from './mapSurface.types'

/** One map stands for both services in a browser. Its code loads with the first map. */
export const MapSurface = lazily<MapSurfaceProps>(() => import('./map/LeafletMap.web'))
