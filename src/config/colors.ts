import {brandColors} from '@brand/styles/colors'

/** Every colour of the screens. A `_darkTheme` key holds the dark value of the token before it. */
export const defaultColors = {
  alert: '#FA9907',
  alert_darkTheme: '#FA9907',
  alertLight: '#FFEED6',
  alertLight_darkTheme: '#3a2f1f',
  basedBlue: '#6157FF',
  basedBlue_darkTheme: '#6157FF',
  basedGradientFrom: '#6F84FF',
  basedGradientFrom_darkTheme: '#6F84FF',
  basedGradientTo: '#5953FF',
  basedGradientTo_darkTheme: '#5953FF',
  black: '#000',
  black_darkTheme: '#ffffff',
  blueWarm: '#828efa',
  blueWarm_darkTheme: '#828efa',
  electricGreen: '#51D713',
  electricGreen_darkTheme: '#51D713',
  extraLightBlue: '#f1f4fc',
  extraLightBlue_darkTheme: '#1c1c1e',
  extraLightGrey: '#ededed',
  extraLightGrey_darkTheme: '#2c2c2e',
  grey: '#7c7d80',
  grey_darkTheme: '#a0a0a0',
  lightBlue: '#d9deec',
  lightBlue_darkTheme: '#3a3a3c',
  lightGrey: '#c2c4cb',
  redBrick: '#f57069',
  redBrick_darkTheme: '#f57069',
  redLight: '#FEF1F0',
  redLight_darkTheme: '#2d1f1f',
  staticBlack: '#000000',
  staticBlack_darkTheme: '#000000',
  staticWhite: '#ffffff',
  staticWhite_darkTheme: '#ffffff',
  success: '#4DAE00',
  success_darkTheme: '#4DAE00',
  successLight: '#E3F8D2',
  successLight_darkTheme: '#1f2d1f',
  translucent: 'rgba(255,255,255,0.6)',
  transparent: 'transparent',
  warningGradientFrom: '#fa847e',
  warningGradientTo: '#f57069',
  white: '#ffffff',
  white_darkTheme: '#1c1c1e',
}

type ColorToken = Exclude<keyof typeof defaultColors, `${string}_darkTheme`>

/** The colours of a screen: one for each token. */
export type ColorPalette = Record<ColorToken, string> & {line?: string}

/** What a brand colours its own way. */
export type BrandColors = Partial<Record<ColorToken | `${ColorToken}_darkTheme`, string>> & {
  /** Between rows. They are grey without it, and a grey that can be read makes heavy lines. */
  line?: string
}

export const appColors = {...defaultColors, ...brandColors}

/**
 * The colours of the illustrations, the same in both colour schemes.
 * A brand lays its own over them, so drawings take theirs from `@brand/assets/imagesColors`.
 */
export const defaultBrandImagesColors = {
  main50: '#E3E9F8',
  main60: '#D7E0F5',
  main150: '#BCCBF7',
  main200: '#ABB4FF',
  main250: appColors.lightBlue,
  main300: '#F1F4FC',
  main400: '#828EFA',
  main500: appColors.basedBlue,
  main600: '#564CEF',
  main650: '#4A41DB',
  main700: '#4E44DB',
  main800: '#4D43D8',
  white800: '#ECECEC',
  white850: '#EDF1FC',
  white900: '#fff',
  skin400: '#FFE7CE',
  skin500: '#FAD7B9',
  skin600: '#F2D0B2',
  red400: '#FF9690',
  blue500_10: appColors.basedBlue,
  iconBackground: '#fafafa',
  iconMain: '#e2e2e2',
  secondary500: '#FF4D75',
}

export type ImagesColors = typeof defaultBrandImagesColors

/** Colours that belong to a single illustration. */
export const illustrationOverrides = {
  gosuslugiPopupTop: {gosuslugiLogoGos: '#005C9C', gosuslugiLogoUslugi: '#DA304E'},
  infoTopArea: {stopColor2: '#D6DEEE'},
}
