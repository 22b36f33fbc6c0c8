import type {BrandColors} from '@/config/colors'

/** Has no dark values: this brand's dark theme is off. */
export const brandColors: BrandColors = {
  basedBlue: '#4576E6',
  basedGradientFrom: '#4576E6',
  basedGradientTo: '#295BCE',
  blueWarm: '#6D97F6',
  electricGreen: '#51D713',
  extraLightBlue: '#EBF1FF',
  extraLightGrey: '#EDEDED',
  grey: '#a5a5a5',
  lightBlue: '#D9DEEC',
  lightGrey: '#D1D1D1',
  redBrick: '#f54268',
  warningGradientFrom: '#F54268',
  warningGradientTo: '#51D713',
}
