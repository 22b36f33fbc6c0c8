import {Alert} from 'react-native'

/** Used by `showAlert` alone. */
export const nativeAlert = Alert.alert
