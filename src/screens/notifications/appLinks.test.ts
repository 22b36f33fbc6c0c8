import {extractPromoId, extractStoryId} from './appLinks'

test.each([
  {address: 'https://clinic.example/#/app/promo/12', promo: 12},
  {address: '#/app/story/7', story: 7},
  {address: 'https://clinic.example/#/app/promo/12?from=mail'},
  {address: 'https://clinic.example/#/app/promo/0'},
])('$address leads to promotion $promo, story $story', ({address, promo, story}) => {
  expect([extractPromoId(address), extractStoryId(address)]).toEqual([promo, story])
})
