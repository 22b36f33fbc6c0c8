import {View, type ViewProps, type ViewStyle} from 'react-native'

export interface RowProps extends ViewProps {
  justifyContent?: ViewStyle['justifyContent']
  alignItems?: ViewStyle['alignItems']
}

/** Its children side by side, at both ends of the row unless told otherwise. */
export const Row = ({
  justifyContent = 'space-between',
  alignItems = 'center',
  style,
  ...viewProps
}: RowProps) => (
  <View {...viewProps} style={[{flexDirection: 'row', justifyContent, alignItems}, style]} />
)
