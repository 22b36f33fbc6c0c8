import Supercluster from 'supercluster'
import type {MapMarker} from '../mapSurface.types'

/** How near to each other markers become one, in points of the screen. */
const RADIUS = 30
const TILE_SIZE = 256

export type Cluster =
  | {kind: 'marker'; marker: MapMarker}
  | {
      kind: 'cluster'
      id: number
      count: number
      latitude: number
      longitude: number
      /** From this zoom on its markers stand apart. */
      zoomApart: number
    }

export type Bounds = [west: number, south: number, east: number, north: number]

/** Returns a function that gives the markers and clusters to show in a part of the world. */
export function makeClusters(markers: MapMarker[]) {
  const index = new Supercluster<{marker: MapMarker}>({radius: RADIUS, extent: TILE_SIZE})
  index.load(
    markers.map(marker => ({
      type: 'Feature',
      geometry: {type: 'Point', coordinates: [marker.longitude, marker.latitude]},
      properties: {marker},
    })),
  )
  return (bounds: Bounds, zoom: number): Cluster[] =>
    index.getClusters(bounds, Math.round(zoom)).map(({properties, geometry}) => {
      if ('marker' in properties) return {kind: 'marker', marker: properties.marker}
      const [longitude = 0, latitude = 0] = geometry.coordinates
      return {
        kind: 'cluster',
        id: properties.cluster_id,
        count: properties.point_count,
        latitude,
        longitude,
        zoomApart: index.getClusterExpansionZoom(properties.cluster_id),
      }
    })
}
