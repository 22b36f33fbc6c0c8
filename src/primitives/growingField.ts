import type {TextStyle} from 'react-native'

/** A field of several lines is as high as its text. On a phone it is so anyway. */
export const growingField = {fieldSizing: 'content'} as TextStyle
