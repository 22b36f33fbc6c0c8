export interface MapPoint {
  latitude: number
  longitude: number
}

export interface MapMarker extends MapPoint {
  id: number
  /** What a screen reader calls it. */
  title: string
}

export interface MapRegion extends MapPoint {
  /** How much of the world the map shows, in degrees. */
  latitudeDelta: number
  longitudeDelta: number
}

export type MapKind = 'google' | 'yandex'

export interface MapSurfaceProps {
  /** "google" shows markers that stand close together as one. */
  kind: MapKind
  markers: MapMarker[]
  /** What shows at first. */
  region: MapRegion
  isDark: boolean
  color: string
  onMarkerPress: (id: number) => void
  /** Beside all markers. */
  onMapPress: () => void
  /** The streets can't be shown; the markers are there all the same. */
  onStreetsMissing?: () => void
}
