export {useSafeAreaFrame, useSafeAreaInsets} from 'react-native-safe-area-context'
