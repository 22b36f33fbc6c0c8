import type {BrandColors} from '@/config/colors'

/**
 * In the light, texts have 4.5 : 1 on each background that they lie on, and whatever is pressed has 3 : 1.
 * In the dark, white has 4.5 : 1 on `basedBlue` and `redBrick`, and they have it on the page.
 */
export const brandColors: BrandColors = {
  alert: '#C27200',
  basedBlue: '#08746D',
  basedBlue_darkTheme: '#0F857C',
  basedGradientFrom: '#0D7E77',
  basedGradientFrom_darkTheme: '#0F837B',
  basedGradientTo: '#0A6C66',
  basedGradientTo_darkTheme: '#0B7C75',
  blueWarm: '#2A8A82',
  blueWarm_darkTheme: '#4FBDB4',
  electricGreen: '#187A3F',
  extraLightBlue: '#EAF6F4',
  extraLightBlue_darkTheme: '#13201E',
  extraLightGrey: '#E1E8E6',
  extraLightGrey_darkTheme: '#222928',
  grey: '#55625F',
  lightBlue: '#719893',
  lightBlue_darkTheme: '#2A3331',
  lightGrey: '#63706D',
  lightGrey_darkTheme: '#8D9896',
  line: '#D3DEDB',
  redBrick: '#C03A27',
  redBrick_darkTheme: '#D34532',
  redLight_darkTheme: '#200F0D',
  success: '#377D00',
  warningGradientFrom: '#D04530',
  warningGradientTo: '#C23D2A',
  white_darkTheme: '#030504',
}
