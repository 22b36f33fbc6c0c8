import {View} from 'react-native'
import {AppText} from '@/theme'
import {formStyles} from './formStyles'

/** Why a form could not be sent. */
export const FormError = ({error}: {error?: string}) => (
  // A phone leaves out a view that draws nothing, and nobody would hear of the error.
  <View aria-live="polite" collapsable={false}>
    {!!error && (
      <AppText type="caption" style={formStyles.errorText}>
        {error}
      </AppText>
    )}
  </View>
)
