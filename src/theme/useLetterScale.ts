import {useWindowDimensions} from 'react-native'

/** Beyond it the words shrink, for a phone has no more room beside them. */
const MOST = 1.5

/** How much more room words take with the letters that the patient has set on the phone. */
export const useLetterScale = () => Math.min(Math.max(useWindowDimensions().fontScale, 1), MOST)
