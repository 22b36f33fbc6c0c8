import type {GetShadow} from './shadow.types'

export const getShadow: GetShadow = (elevation, color) => ({
  elevation,
  ...(color && {shadowColor: color}),
})
