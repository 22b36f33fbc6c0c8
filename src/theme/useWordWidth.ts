import {useWindowDimensions} from 'react-native'
import {rem} from './scale'

/**
 * Space for a long word in the letters that the patient has set on the phone. A text that is never narrower
 * sends what stands beside it to the next line of a row that wraps, and breaks no word.
 */
export const useWordWidth = () => rem(130) * useWindowDimensions().fontScale
