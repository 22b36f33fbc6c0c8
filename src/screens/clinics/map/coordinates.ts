import type {ClinicFilial} from '@/api/schema'
import type {MapPoint, MapRegion} from '@/primitives/mapSurface.types'

/** "55.75, 37.61", with a comma and a blank. A map would crash with a point that is no number. */
export function extractClinicCoordinates({coordinates}: ClinicFilial): MapPoint | undefined {
  const [latitude, longitude] = coordinates?.split(', ').map(Number.parseFloat) ?? []
  if (latitude === undefined || longitude === undefined) return undefined
  const isOnEarth = Math.abs(latitude) <= 90 && Math.abs(longitude) <= 180
  return isOnEarth ? {latitude, longitude} : undefined
}

/** In degrees: wider than a marker at the map's largest scale. */
const STEP = 0.0004

/** Clinics in one house stand side by side, or one marker would hide the other for good. */
export function spreadOut<Point extends MapPoint>(points: Point[]): Point[] {
  const houses = new Map<string, number>()
  return points.map(point => {
    const house = `${point.latitude.toFixed(4)} ${point.longitude.toFixed(4)}`
    const neighbours = houses.get(house) ?? 0
    houses.set(house, neighbours + 1)
    return {...point, longitude: point.longitude + neighbours * STEP}
  })
}

/** Shown when there are no clinics on the map. */
const COUNTRY: MapRegion = {latitude: 60, longitude: 70, latitudeDelta: 40, longitudeDelta: 80}
const NEIGHBOURHOOD = 0.5

/** Shows all points, with as much space around them. */
export function getInitialRegion(points: MapPoint[]): MapRegion {
  const [point] = points
  if (!point) return COUNTRY
  if (points.length === 1) {
    return {...point, latitudeDelta: NEIGHBOURHOOD, longitudeDelta: NEIGHBOURHOOD}
  }
  const [latitude, latitudeDelta] = getRange(points.map(({latitude}) => latitude))
  const [longitude, longitudeDelta] = getRange(points.map(({longitude}) => longitude))
  return {latitude, longitude, latitudeDelta, longitudeDelta}
}

/** The middle, and twice the distance between both ends. */
function getRange(values: number[]): [middle: number, span: number] {
  const min = Math.min(...values)
  const max = Math.max(...values)
  return [(min + max) / 2, 2 * (max - min)]
}
