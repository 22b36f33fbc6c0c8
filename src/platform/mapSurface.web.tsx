import {useEffect} from 'react'
import {lazily} from './lazily'
import type {MapSurfaceProps} from './mapSurface.types'

const LeafletMap = lazily(() => import('./map/LeafletMap.web'))

/** One map stands for both services in a browser. Its code loads with the first map. */
export const MapSurface = (props: MapSurfaceProps) => (
  <LeafletMap {...props} renderFailure={() => <Missing onMissing={props.onGroundMissing} />} />
)

function Missing({onMissing}: {onMissing?: () => void}) {
  useEffect(() => onMissing?.(), [onMissing])
  return null
}
