import {useRef, useState} from 'react'
import {StyleSheet} from 'react-native'
import {Marker, Yamap, type YamapRef} from 'react-native-yamap-plus'
import {useAppState} from '@/platform/appState'
import type {MapSurfaceProps} from '../mapSurface.types'

const pin = require('@/assets/bitmaps/yandex-maps.png')

/** The map is removed while another app is in front, because it would go on rendering. */
export default function YandexMap(props: MapSurfaceProps) {
  const isInFront = useAppState() === 'active'
  return isInFront && <YandexMapView {...props} />
}

function YandexMapView({markers, isDark, onMarkerPress, onMapPress}: MapSurfaceProps) {
  const map = useRef<YamapRef>(null)
  const [isLoaded, setIsLoaded] = useState(false)

  const showMarkers = () => {
    setIsLoaded(true)
    // Without markers this call would end the app.
    if (markers.length) map.current?.fitAllMarkers()
  }

  return (
    <Yamap
      ref={map}
      nightMode={isDark}
      showUserPosition={false}
      onMapPress={onMapPress}
      onMapLoaded={showMarkers}
      style={StyleSheet.absoluteFill}
    >
      {markers.map(({id, title, latitude, longitude}) => (
        <Marker
          key={id}
          point={{lat: latitude, lon: longitude}}
          source={pin}
          scale={0.3}
          anchor={{x: 0.5, y: 1}}
          // A marker that was rendered before the map is hidden by it.
          zIndex={isLoaded ? 100 : 0}
          accessibilityLabel={title}
          handled
          onPress={() => onMarkerPress(id)}
        />
      ))}
    </Yamap>
  )
}
