import type {BrandTheme} from '@/theme/brandTheme.types'

/** What looks different in this brand. */
export const brandTheme: BrandTheme = {
  // Its greys are dark enough to be read, which alone would make this button look like the others.
  styles: {gradientButton: {disabled: {opacity: 0.5}}},
}
