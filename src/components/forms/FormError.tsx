import {View} from 'react-native'
import {AppText} from '@/theme'
import {formStyles} from './formStyles'

/** Why a form could not be sent. */
export const FormError = ({error}: {error?: string}) => (
  <View aria-live="polite">
    {!!error && (
      <AppText type="caption" style={formStyles.errorText}>
        {error}
      </AppText>
    )}
  </View>
)
