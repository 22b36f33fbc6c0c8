import {ScrollView, type ScrollViewProps} from 'react-native'
import {useSettledScroll} from '@/primitives/settledScroll'

interface CardStripProps extends Pick<ScrollViewProps, 'children' | 'contentContainerStyle'> {
  /** From the beginning of one card to that of the next. */
  snapTo: number
}

/** Cards side by side. It comes to rest where one of them begins. */
export function CardStrip({snapTo, ...scrollViewProps}: CardStripProps) {
  const {scrollProps} = useSettledScroll({horizontal: true, snapTo})
  return <ScrollView {...scrollViewProps} {...scrollProps} showsHorizontalScrollIndicator={false} />
}
