import {brandTheme} from '@brand/styles/theme'

const families = {
  bold: 'AvenirNextCyr-Bold',
  demiBold: 'AvenirNextCyr-Demi',
  medium: 'AvenirNextCyr-Medium',
  regular: 'AvenirNextCyr-Regular',
  ...brandTheme.fonts,
}

/** Font families by weight and by kind of text. */
export const fonts = {
  ...families,
  body: families.body || families.regular,
  bodySecondary: families.bodySecondary || families.regular,
  caption: families.caption || families.medium,
}
