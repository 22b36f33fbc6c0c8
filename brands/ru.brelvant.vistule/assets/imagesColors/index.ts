import {appColors, defaultBrandImagesColors, type ImagesColors} from '@/config/colors'

export {illustrationOverrides as default} from '@/config/colors'

/** What this brand's illustrations are filled with. */
export const brandImagesColors: ImagesColors = {
  ...defaultBrandImagesColors,
  main50: '#E3E9F8',
  main60: '#D7E0F5',
  main150: '#BCCBF7',
  main200: '#8DAAEC',
  main250: appColors.lightBlue,
  main300: '#F1F4FC',
  main400: '#90B1FC',
  main500: '#144BCA',
  main600: '#86AAFC',
  main650: '#6695FF',
  main700: '#5587FA',
  main800: '#4576E6',
  white800: '#ECECEC',
  white850: '#EDF1FC',
  red400: '#FF718F',
  blue500_10: 'rgba(87, 114, 255, 0.1)',
}
