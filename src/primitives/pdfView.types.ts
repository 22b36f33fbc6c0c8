import type {ReactNode} from 'react'
import type {StyleProp, ViewStyle} from 'react-native'

export interface PdfViewProps {
  /** Of a kept file. */
  address: string
  /** It can't be shown: damaged, or no such document at all. */
  onError: () => void
  /** Stands there until the document is open. */
  loading?: ReactNode
  pageGap?: number
  /** Whether the first page stands as at the beginning: then a finger may pull the view itself down. */
  onAtTop?: (isAtTop: boolean) => void
  style?: StyleProp<ViewStyle>
}
