import {useTheme} from '@/theme'

/** The colour of a list's scroll indicator. */
export const useListIndicatorStyle = () => (useTheme().isDark ? 'white' : 'black')
