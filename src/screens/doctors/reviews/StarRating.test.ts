/*
 * Checks the star fills and the written rating on the same values, since they can differ: 3.95
 * reads "4" while its fourth star stops at 0.85.
 */
import {clampFill, formatRating, getStarFills} from './StarRating'

test.each([
  {rating: 0, stars: [0, 0, 0, 0, 0], text: '0'},
  {rating: 3.05, stars: [1, 1, 1, 0.15, 0], text: '3.1'},
  {rating: 3.95, stars: [1, 1, 1, 0.85, 0], text: '4'},
  {rating: 4.25, stars: [1, 1, 1, 1, 0.25], text: '4.3'},
  {rating: 6, stars: [1, 1, 1, 1, 1], text: '6'},
])('a rating of $rating fills the stars $stars and reads "$text"', ({rating, stars, text}) => {
  expect(getStarFills(rating, 5).map(clampFill)).toEqual(stars)
  expect(formatRating(rating)).toBe(text)
})
