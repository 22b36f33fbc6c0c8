import {extractClinicCoordinates, getInitialRegion, spreadOut} from './coordinates'

const moscow = {latitude: 55.75, longitude: 37.61}

test.each([
  {coordinates: '55.75, 37.61', point: moscow},
  {coordinates: '55.75 , 37.61', point: moscow},
  {coordinates: '55.75, 37.61, 12', point: moscow},
  {coordinates: '55.75,37.61', point: undefined},
  {coordinates: 'Moscow, Arbat', point: undefined},
  {coordinates: '5575, 3761', point: undefined},
  {coordinates: '', point: undefined},
  {coordinates: undefined, point: undefined},
])('"$coordinates" is the place $point', ({coordinates, point}) => {
  expect(extractClinicCoordinates({id: 1, coordinates})).toEqual(point)
})

test('the map begins with all clinics in sight, compared as numbers', () => {
  const region = getInitialRegion([
    {latitude: 9.5, longitude: 30},
    {latitude: 55.7, longitude: 30},
  ])
  expect(region.latitude).toBeCloseTo(32.6)
  expect(region.latitudeDelta).toBeCloseTo(92.4)
})

test('of clinics in one house no marker hides another', () => {
  const arbat = {latitude: 55.74, longitude: 37.61}
  const longitudes = spreadOut([moscow, arbat, moscow, moscow]).map(({longitude}) => longitude)
  expect(longitudes).toEqual([37.61, 37.61, 37.6104, 37.6108])
})
