import type {BrandTheme} from '@/theme/brandTheme.types'

/** What looks different in this brand. */
export const brandTheme: BrandTheme = {}
