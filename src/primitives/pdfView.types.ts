import type {ReactNode} from 'react'
import type {StyleProp, ViewStyle} from 'react-native'

export interface PdfViewProps {
  /** The address of a kept file. */
  address: string
  /** Called when the file can't be shown, because it is damaged or no PDF. */
  onError: () => void
  /** Stands there until the document is open. */
  loading?: ReactNode
  pageGap?: number
  /** Whether the first page stands as at the beginning: then a finger may pull the view itself down. */
  onAtTop?: (isAtTop: boolean) => void
  style?: StyleProp<ViewStyle>
}
