import type {ViewStyle} from 'react-native'
import type {ColorPalette} from '@/config/colors'
import {getShadow} from '@/primitives/shadow'
import {colorsDarkTheme} from './palettes'

/** Makes a card stand out from its page: by a shadow, or by a lighter background in the dark scheme. */
export const getCardBackground = (colors: ColorPalette, elevation = 2): ViewStyle =>
  colors === colorsDarkTheme
    ? {backgroundColor: colors.extraLightGrey}
    : {backgroundColor: colors.white, ...getShadow(elevation)}
