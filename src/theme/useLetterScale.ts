import {useWindowDimensions} from 'react-native'

/** Above this scale the words would have to shrink, for a phone has no more space beside them. */
const MOST = 1.5

/** How much more space words take with the size of letters that is set on the phone. */
export const useLetterScale = () => Math.min(Math.max(useWindowDimensions().fontScale, 1), MOST)
