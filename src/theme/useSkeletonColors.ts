import {colorsDarkTheme} from './palettes'
import {useTheme} from './ThemeProvider'

const light = {backgroundColor: '#f3f3f3', highlightColor: '#c1c1c1'}
const dark = {backgroundColor: colorsDarkTheme.extraLightGrey, highlightColor: '#484848'}

/** The two colours of the shimmering placeholders shown while data loads. */
export const useSkeletonColors = () => (useTheme().isDark ? dark : light)
