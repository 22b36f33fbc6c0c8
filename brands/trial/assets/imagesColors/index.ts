import {appColors, defaultBrandImagesColors, type ImagesColors} from '@/config/colors'

export {illustrationOverrides as default} from '@/config/colors'

/** What this brand's illustrations are filled with. */
export const brandImagesColors: ImagesColors = {
  ...defaultBrandImagesColors,
  main50: '#DDF0ED',
  main60: '#CDE9E5',
  main150: '#AADBD5',
  main200: '#80C7BF',
  main250: appColors.lightBlue,
  main300: '#EEF8F6',
  main400: '#6FC5BC',
  main500: '#0A5F5A',
  main600: '#62BBB2',
  main650: '#42AAA1',
  main700: '#2B9B92',
  main800: '#14877F',
  white800: '#ECECEC',
  white850: '#E8F5F3',
  red400: '#FF8A73',
  blue500_10: 'rgba(11, 133, 126, 0.1)',
  secondary500: '#FF6F59',
  iconMain: '#9DBFBB',
}
