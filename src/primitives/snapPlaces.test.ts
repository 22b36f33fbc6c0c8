import {chooseSnapPlace, stayOnPage} from './snapPlaces'

test.each([
  {name: 'moved on by a wheel', offset: 120, from: 0, snapTo: 300, place: 300},
  {name: 'moved back a little', offset: 520, from: 600, snapTo: 300, place: 300},
  {name: 'trembled', offset: 12, from: 0, snapTo: 300, place: 0},
  {name: 'trembled back', offset: 590, from: 600, snapTo: 300, place: 600},
  {name: 'flung over several places', offset: 1250, from: 0, snapTo: 300, place: 1500},
  {name: 'exactly at a place', offset: 600, from: 0, snapTo: 300, place: 600},
  {name: 'a header begun by a wheel', offset: 80, from: 0, snapTo: [0, 200], place: 200},
  {name: 'let go before half-way', offset: 99, from: 99, snapTo: [0, 200], place: 0},
  {name: 'let go half-way', offset: 100, from: 100, snapTo: [0, 200], place: 200},
  {name: 'past the last place', offset: 340, from: 200, snapTo: [0, 200], place: 340},
  {name: 'at the last place', offset: 200, from: 0, snapTo: [0, 200], place: 200},
  {name: 'free', offset: 77, from: 0, snapTo: undefined, place: 77},
])('content that was $name rests at $place', ({offset, from, snapTo, place}) => {
  expect(chooseSnapPlace(offset, from, snapTo)).toBe(place)
})

test.each([
  {offset: 475, from: 265, page: 350},
  {offset: 800, from: 350, page: 700},
  {offset: 20, from: 700, page: 350},
  {offset: 300, from: 265, page: 300},
])('left at $from, a flick to $offset comes no further than $page', ({offset, from, page}) => {
  expect(stayOnPage(offset, from, 350)).toBe(page)
})
