import type {StyleProp, ViewStyle} from 'react-native'

export interface PdfViewProps {
  /** Of a kept file. */
  address: string
  /** It can't be shown: damaged, or no such document at all. */
  onError: () => void
  pageGap?: number
  style?: StyleProp<ViewStyle>
}
