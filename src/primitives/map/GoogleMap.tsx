import {useRef, useState} from 'react'
import {StyleSheet, Text, useWindowDimensions, View} from 'react-native'
import MapView, {Marker, PROVIDER_GOOGLE} from 'react-native-maps'
import type {MapRegion, MapSurfaceProps} from '../mapSurface.types'
import {type Bounds, makeClusters} from './clusters'

const WORLD = 360
const TILE_SIZE = 256

const getBounds = ({latitude, longitude, latitudeDelta, longitudeDelta}: MapRegion): Bounds => [
  longitude - longitudeDelta / 2,
  latitude - latitudeDelta / 2,
  longitude + longitudeDelta / 2,
  latitude + latitudeDelta / 2,
]

export default function GoogleMap({
  markers,
  region: initialRegion,
  isDark,
  color,
  onMarkerPress,
  onMapPress,
}: MapSurfaceProps) {
  const map = useRef<MapView>(null)
  const {width} = useWindowDimensions()
  const [region, setRegion] = useState(initialRegion)
  const zoom = Math.log2((WORLD * width) / (region.longitudeDelta * TILE_SIZE))
  const getClusters = makeClusters(markers)

  return (
    <MapView
      ref={map}
      provider={PROVIDER_GOOGLE}
      initialRegion={initialRegion}
      onRegionChangeComplete={setRegion}
      onPress={({nativeEvent}) => {
        // The library reports a press on a marker here, too.
        if (nativeEvent.action !== 'marker-press') onMapPress()
      }}
      zoomEnabled
      showsScale
      userInterfaceStyle={isDark ? 'dark' : 'light'}
      style={StyleSheet.absoluteFill}
    >
      {getClusters(getBounds(region), zoom).map(item =>
        item.kind === 'marker' ? (
          <Marker
            key={`marker${item.marker.id}`}
            coordinate={item.marker}
            pinColor={color}
            accessibilityLabel={item.marker.title}
            onPress={() => onMarkerPress(item.marker.id)}
          />
        ) : (
          <Cluster
            // The library makes a picture of the sign only once, so another count needs another key.
            key={`cluster${item.id}-${item.count}`}
            item={item}
            color={color}
            onPress={() => {
              const longitudeDelta = (WORLD * width) / (2 ** item.zoomApart * TILE_SIZE)
              map.current?.animateToRegion({
                latitude: item.latitude,
                longitude: item.longitude,
                latitudeDelta: longitudeDelta,
                longitudeDelta,
              })
            }}
          />
        ),
      )}
    </MapView>
  )
}

interface ClusterProps {
  item: {latitude: number; longitude: number; count: number}
  color: string
  onPress: () => void
}

/** The library makes a picture of the view, 25 times a second while `tracksViewChanges` is set. */
function Cluster({item, color, onPress}: ClusterProps) {
  const [isRendered, setIsRendered] = useState(false)
  return (
    <Marker coordinate={item} tracksViewChanges={!isRendered} onPress={onPress}>
      <View onLayout={() => setIsRendered(true)} style={[styles.cluster, {backgroundColor: color}]}>
        <Text style={styles.count}>{item.count}</Text>
      </View>
    </Marker>
  )
}

const styles = StyleSheet.create({
  cluster: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 34,
    height: 34,
    borderWidth: 2,
    borderColor: '#fff',
    borderRadius: 17,
  },
  count: {color: '#fff', fontSize: 13, fontWeight: 'bold'},
})
