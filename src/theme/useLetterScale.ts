import {useWindowDimensions} from 'react-native'

/** For words that have little space. With larger letters they would be broken or cut off. */
export const MAX_LETTER_SCALE = 1.5

/** How much more space words get with the size of letters that is set on the phone. */
export const useLetterScale = () =>
  Math.min(Math.max(useWindowDimensions().fontScale, 1), MAX_LETTER_SCALE)
