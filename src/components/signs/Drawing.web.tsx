import {View} from 'react-native'
import type {DrawingProps} from './Drawing.types'

/**
 * The browser draws it as one picture. The phone's way would make each line and spot an element of the
 * page, several hundred on the home tab alone.
 */
export const Drawing = ({xml, width, height, style}: DrawingProps) => (
  <View aria-hidden style={[{width, height}, style]}>
    {!!xml && (
      <img
        alt=""
        draggable={false}
        src={`data:image/svg+xml,${encodeURIComponent(xml)}`}
        width={width === undefined ? undefined : '100%'}
        height={height === undefined ? undefined : '100%'}
      />
    )}
  </View>
)
