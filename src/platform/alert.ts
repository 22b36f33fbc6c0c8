import {Alert} from 'react-native'
import {whenInFront} from './appState'

/** Used by `showAlert` alone. The phone drops an alert that comes while another app lies in front. */
export const nativeAlert: typeof Alert.alert = (...alert) =>
  whenInFront(() => Alert.alert(...alert))
