import {canOpenLink} from '@/platform/links'

/** To be checked before a release. */
const GOOGLE_MAPS_HOST = 'maps.google.com'
const YANDEX_MAPS_HOST = 'maps.yandex.ru'
const YANDEX_GO_TRACKING_ID = '0'

export interface Destination {
  /** Percent-encoded. */
  title: string
  latitude: number
  longitude: number
}

export interface RouteApp {
  name: string
  title: string
  icon: number
  /** Begins each link of the app; by itself it tells whether the phone has the app. */
  prefix: string
  generateUrl: (destination: Destination) => string
}

/** Who can show the way. The build reads the schemes out of this table, too. */
const ROUTE_APPS: RouteApp[] = [
  {
    name: 'APPLE_MAPS',
    title: 'Apple\nMaps',
    icon: require('@/assets/bitmaps/apple-maps.png'),
    prefix: 'applemaps://',
    generateUrl: ({title, latitude, longitude}) =>
      `?ll=${latitude},${longitude}&q=${title}&address=${title}`,
  },
  {
    name: 'GOOGLE_MAPS',
    title: 'Google\nMaps',
    icon: require('@/assets/bitmaps/google-maps.png'),
    prefix: `https://${GOOGLE_MAPS_HOST}/`,
    generateUrl: ({title, latitude, longitude}) => `?q=loc:${latitude},+${longitude}+(${title})`,
  },
  {
    name: 'UBER',
    title: 'Uber',
    icon: require('@/assets/bitmaps/uber.png'),
    prefix: 'uber://',
    generateUrl: ({title, latitude, longitude}) =>
      `?action=setPickup&dropoff[latitude]=${latitude}&dropoff[longitude]=${longitude}&dropoff[nickname]=${title}`,
  },
  {
    name: 'YANDEX',
    title: 'Yandex',
    icon: require('@/assets/bitmaps/yandex.png'),
    prefix: 'yandexnavi://',
    generateUrl: ({latitude, longitude}) =>
      `build_route_on_map?lat_to=${latitude}&lon_to=${longitude}`,
  },
  {
    name: 'YANDEX_MAPS',
    title: 'Yandex\nMaps',
    icon: require('@/assets/bitmaps/yandex-maps.png'),
    prefix: `yandexmaps://${YANDEX_MAPS_HOST}/`,
    // The only one that wants the longitude first.
    generateUrl: ({latitude, longitude}) => `?pt=${longitude},${latitude}`,
  },
  {
    name: 'YANDEX_GO',
    title: 'Yandex\nGo',
    icon: require('@/assets/bitmaps/yandex-taxi.png'),
    prefix: 'yandextaxi://',
    generateUrl: ({latitude, longitude}) =>
      `route?end-lat=${latitude}&end-lon=${longitude}&appmetrica_tracking_id=${YANDEX_GO_TRACKING_ID}`,
  },
  {
    name: 'MAPS_ME',
    title: 'Maps\nMe',
    icon: require('@/assets/bitmaps/maps-me.png'),
    prefix: 'mapsme://',
    generateUrl: ({title, latitude, longitude}) =>
      `route?saddr= &dll=${latitude},${longitude}&daddr=${title}&type=vehicle`,
  },
  {
    name: 'GETT',
    title: 'Gett',
    icon: require('@/assets/bitmaps/gett.png'),
    prefix: 'gett://',
    generateUrl: ({latitude, longitude}) =>
      `order?pickup=my_location&dropoff_latitude=${latitude}&dropoff_longitude=${longitude}`,
  },
]

/** Those that the phone can open, in the table's order. */
export async function getAvailableMaps(): Promise<RouteApp[]> {
  const available: RouteApp[] = []
  for (const app of ROUTE_APPS) {
    if (await canOpenLink(app.prefix).catch(() => false)) available.push(app)
  }
  return available
}

export const makeRouteLink = (
  {prefix, generateUrl}: RouteApp,
  {title, ...point}: Destination,
): string => prefix + generateUrl({...point, title: encodeURIComponent(title)})
