/** What the app uses of the package, whose own sources don't pass the project's type check. */
import type {ComponentType, Ref} from 'react'
import type {ImageSourcePropType, ViewProps} from 'react-native'

export interface YamapRef {
  fitAllMarkers: () => void
}

export const Yamap: ComponentType<
  ViewProps & {
    ref?: Ref<YamapRef>
    nightMode?: boolean
    showUserPosition?: boolean
    onMapPress?: () => void
    onMapLoaded?: () => void
  }
>

export const Marker: ComponentType<
  ViewProps & {
    point: {lat: number; lon: number}
    source?: ImageSourcePropType
    scale?: number
    anchor?: {x: number; y: number}
    zIndex?: number
    /** Keeps a press from the map. */
    handled?: boolean
    onPress?: () => void
  }
>

export const YamapInstance: {
  init: (apiKey: string) => Promise<void>
  setLocale: (locale: string) => Promise<void>
}
