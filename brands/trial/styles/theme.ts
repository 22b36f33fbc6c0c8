import type {BrandTheme} from '@/theme/brandTheme.types'

/** What this brand draws its own way. */
export const brandTheme: BrandTheme = {}
