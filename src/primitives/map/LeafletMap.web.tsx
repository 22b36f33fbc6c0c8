import 'leaflet/dist/leaflet.css'
import leaflet from 'leaflet'
import {useEffect, useEffectEvent, useRef} from 'react'
import type {MapMarker, MapRegion, MapSurfaceProps} from '../mapSurface.types'
import {type Cluster, makeClusters} from './clusters'

/** Where the pictures of the streets come from, as "https://…/{z}/{x}/{y}.png". */
const TILES = process.env.EXPO_PUBLIC_MAP_TILES

const PIN =
  '<svg width="30" height="40" viewBox="0 0 30 40"><path fill="currentColor" stroke="#fff" stroke-width="1.5" d="M15 1a14 14 0 0 1 14 14c0 10-14 24-14 24S1 25 1 15A14 14 0 0 1 15 1Z"/><circle cx="15" cy="15" r="5" fill="#fff"/></svg>'

const ZOOM_DURATION = 300

const makePin = (color: string) =>
  leaflet.divIcon({
    className: '',
    html: `<div style="color:${color}">${PIN}</div>`,
    iconSize: [30, 40],
    iconAnchor: [15, 40],
  })

const makeClusterSign = (color: string, count: number) =>
  leaflet.divIcon({
    className: '',
    html: `<div style="box-sizing:border-box;width:34px;height:34px;border:2px solid #fff;border-radius:17px;background:${color};color:#fff;font:bold 13px/30px sans-serif;text-align:center">${count}</div>`,
    iconSize: [34, 34],
  })

/** A grid behind the streets. Where they can't be shown, it lets moving and zooming be seen. */
class PlainBackground extends leaflet.GridLayer {
  constructor(private readonly color: string) {
    super()
  }
  protected override createTile() {
    const tile = document.createElement('div')
    tile.style.boxShadow = `inset 1px 1px ${this.color}`
    return tile
  }
}

const toBounds = ({latitude, longitude, latitudeDelta, longitudeDelta}: MapRegion) =>
  leaflet.latLngBounds(
    [latitude - latitudeDelta / 2, longitude - longitudeDelta / 2],
    [latitude + latitudeDelta / 2, longitude + longitudeDelta / 2],
  )

export default function LeafletMap({
  kind,
  markers,
  region,
  isDark,
  color,
  onMarkerPress,
  onMapPress,
  onStreetsMissing,
}: MapSurfaceProps) {
  const place = useRef<HTMLDivElement>(null)
  const map = useRef<leaflet.Map>(null)
  const pressMarker = useEffectEvent(onMarkerPress)
  const pressMap = useEffectEvent(onMapPress)
  const tellStreetsMissing = useEffectEvent(() => onStreetsMissing?.())
  const firstBounds = useEffectEvent(() => toBounds(region))

  useEffect(() => {
    if (!place.current) return
    const created = leaflet.map(place.current, {
      attributionControl: false,
      zoomControl: false,
      minZoom: 2,
      maxZoom: 18,
    })
    map.current = created
    leaflet.control.scale({imperial: false}).addTo(created)
    created.fitBounds(firstBounds())
    created.on('click', () => pressMap())
    const resizing = new ResizeObserver(() => created.invalidateSize())
    resizing.observe(place.current)
    return () => {
      resizing.disconnect()
      // Not at once: the map's own timers end a zoom that is under way, and would fail.
      setTimeout(() => created.remove(), ZOOM_DURATION)
    }
  }, [])

  useEffect(() => {
    if (!map.current) return
    const background = new PlainBackground(isDark ? '#3a3f47' : '#d5dde6').addTo(map.current)
    const streets = TILES ? leaflet.tileLayer(TILES).addTo(map.current) : undefined
    streets?.once('tileerror', () => tellStreetsMissing())
    if (!streets) tellStreetsMissing()
    return () => {
      background.remove()
      streets?.remove()
    }
  }, [isDark])

  useEffect(() => {
    const shownOn = map.current
    if (!shownOn) return
    const layer = leaflet.layerGroup().addTo(shownOn)

    const addMarker = ({id, title, latitude, longitude}: MapMarker) => {
      const marker = leaflet.marker([latitude, longitude], {icon: makePin(color), title})
      marker.on('click', () => pressMarker(id)).addTo(layer)
      marker.getElement()?.setAttribute('aria-label', title)
    }
    const addCluster = ({count, latitude, longitude, zoomApart}: Cluster & {kind: 'cluster'}) =>
      leaflet
        .marker([latitude, longitude], {icon: makeClusterSign(color, count)})
        .on('click', () => shownOn.flyTo([latitude, longitude], zoomApart, {duration: 0.4}))
        .addTo(layer)

    if (kind === 'yandex') {
      markers.forEach(addMarker)
      return () => {
        layer.remove()
      }
    }

    const getClusters = makeClusters(markers)
    const showClusters = () => {
      layer.clearLayers()
      const bounds = shownOn.getBounds().pad(0.2)
      const [west, south, east, north] = [
        bounds.getWest(),
        bounds.getSouth(),
        bounds.getEast(),
        bounds.getNorth(),
      ]
      for (const item of getClusters([west, south, east, north], shownOn.getZoom())) {
        if (item.kind === 'marker') addMarker(item.marker)
        else addCluster(item)
      }
    }
    showClusters()
    shownOn.on('moveend', showClusters)
    return () => {
      shownOn.off('moveend', showClusters)
      layer.remove()
    }
  }, [kind, markers, color])

  return (
    <div
      ref={place}
      style={{
        position: 'absolute',
        inset: 0,
        // The map's own layers have a high z-index, and must not lie over the app's windows.
        isolation: 'isolate',
        background: isDark ? '#23272e' : '#eef2f6',
      }}
    />
  )
}
