import {View} from 'react-native'
import {useCommonStyles} from '@/theme'

export const ListSeparator = () => <View style={useCommonStyles().separator} />
