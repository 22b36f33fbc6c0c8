import {ScrollView} from 'react-native'
import type {KeyboardAwareScrollProps} from './KeyboardAwareScroll.types'

/** A browser scrolls to the focused field by itself. */
export const KeyboardAwareScroll = ({
  bottomOffset: _bottomOffset,
  ...scrollProps
}: KeyboardAwareScrollProps) => <ScrollView {...scrollProps} />
