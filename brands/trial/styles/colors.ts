import type {BrandColors} from '@/config/colors'

export const brandColors: BrandColors = {
  basedBlue: '#0B857E',
  basedBlue_darkTheme: '#1FA097',
  basedGradientFrom: '#12938B',
  basedGradientFrom_darkTheme: '#14958C',
  basedGradientTo: '#0A756F',
  basedGradientTo_darkTheme: '#0B7C75',
  blueWarm: '#41AFA7',
  blueWarm_darkTheme: '#4FBDB4',
  extraLightBlue: '#EAF6F4',
  grey: '#677473',
  lightBlue: '#CFE5E2',
  lightGrey: '#BFC9C8',
  redBrick: '#EC5B47',
  redBrick_darkTheme: '#FF7B69',
  warningGradientFrom: '#FF8A73',
  warningGradientTo: '#EC5B47',
}
