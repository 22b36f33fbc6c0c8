import type {BrandColors} from '@/config/colors'

export const brandColors: BrandColors = {
  basedBlue: '#0A7D76',
  basedBlue_darkTheme: '#1B968D',
  basedGradientFrom: '#0D837C',
  basedGradientFrom_darkTheme: '#0F867E',
  basedGradientTo: '#0A6C66',
  basedGradientTo_darkTheme: '#0B7C75',
  blueWarm: '#41AFA7',
  blueWarm_darkTheme: '#4FBDB4',
  electricGreen: '#1A8445',
  extraLightBlue: '#EAF6F4',
  extraLightBlue_darkTheme: '#1E2E2C',
  grey: '#62706F',
  lightBlue: '#CFE5E2',
  lightGrey: '#95A2A0',
  lightGrey_darkTheme: '#56605F',
  redBrick: '#D0432F',
  redBrick_darkTheme: '#EB5F4C',
  warningGradientFrom: '#FF8A73',
  warningGradientTo: '#EC5B47',
}
