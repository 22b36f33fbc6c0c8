import type {BrandTheme} from '@/theme/brandTheme.types'

/** What this brand draws its own way. */
export const brandTheme: BrandTheme = {
  // Its greys are dark enough to be read, which alone would make this button look like the others.
  styles: {gradientButton: {disabled: {opacity: 0.5}}},
}
