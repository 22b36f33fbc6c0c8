import {getAvailableMaps, makeRouteLink} from './routeApps'

const mockOpened = new Set<string>()
jest.mock('@/platform/links', () => ({
  canOpenLink: async (address: string) => {
    if (address.startsWith('uber')) throw new Error('no answer')
    return mockOpened.has(address.split(':')[0] ?? '')
  },
}))

test('apps that the phone has lead to the clinic, in one order', async () => {
  for (const scheme of ['gett', 'yandexmaps', 'https', 'uber']) mockOpened.add(scheme)
  const destination = {title: 'Клиника 1', latitude: 55.75, longitude: 37.61}

  const links = (await getAvailableMaps()).map(app => makeRouteLink(app, destination))

  expect(links).toEqual([
    expect.stringMatching(
      /^https:.*\?q=loc:55\.75,\+37\.61\+\(%D0%9A%D0%BB%D0%B8%D0%BD%D0%B8%D0%BA%D0%B0%201\)$/,
    ),
    expect.stringMatching(/^yandexmaps:.*\?pt=37\.61,55\.75$/),
    'gett://order?pickup=my_location&dropoff_latitude=55.75&dropoff_longitude=37.61',
  ])
})
