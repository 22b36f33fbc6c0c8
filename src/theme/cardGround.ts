import type {ViewStyle} from 'react-native'
import type {ColorPalette} from '@/config/colors'
import {getShadow} from '@/primitives/shadow'
import {colorsDarkTheme} from './palettes'

/** What lifts a card from its page: a shadow, or a lighter ground where it is dark. */
export const getCardGround = (colors: ColorPalette, elevation = 2): ViewStyle =>
  colors === colorsDarkTheme
    ? {backgroundColor: colors.extraLightGrey}
    : {backgroundColor: colors.white, ...getShadow(elevation)}
