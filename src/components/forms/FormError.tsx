import {View} from 'react-native'
import {AppText} from '@/theme'
import {formStyles} from './formStyles'

/** Why a form could not be sent. */
export const FormError = ({error}: {error?: string}) => (
  // React Native leaves out a view that shows nothing itself, and a screen reader wouldn't read the error.
  <View aria-live="polite" collapsable={false}>
    {!!error && (
      <AppText type="caption" style={formStyles.errorText}>
        {error}
      </AppText>
    )}
  </View>
)
