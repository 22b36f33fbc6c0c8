import type {GetShadow} from './shadow.types'

/** A browser knows no elevation. */
export const getShadow: GetShadow = (elevation, color = '#000') => ({
  boxShadow: elevation
    ? `0 ${elevation / 2}px ${elevation * 2 + 2}px color-mix(in srgb, ${color} 20%, transparent)`
    : 'none',
})
