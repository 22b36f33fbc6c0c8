/*
 * Puts a cancel button under whatever PIN pad it is given; the route's params may decide what that
 * button does and says.
 */
import type {ReactNode} from 'react'
import {StyleSheet, View} from 'react-native'
import {TextButton} from '@/components'
import {useTranslation} from '@/i18n'
import {useNavigation, useRoute} from '@/scenes'
import {rem} from '@/theme'

/** A PIN pad within a flow that the patient can leave. */
export function PinFlowPage({children}: {children: ReactNode}) {
  const {t} = useTranslation()
  const navigation = useNavigation()
  // Both may be missing: the button then goes back one scene and bears the common word for
  // cancelling.
  const {onCancel, cancelText} = useRoute<'CheckPin' | 'CreatePin'>().params

  return (
    <View style={styles.page}>
      {children}
      <TextButton onPress={onCancel ?? (() => navigation.goBack())} style={styles.cancel}>
        {cancelText ?? t('common.cancel')}
      </TextButton>
    </View>
  )
}

const styles = StyleSheet.create({
  page: {flex: 1},
  cancel: {marginVertical: rem(16)},
})
