import {ScrollView, StyleSheet, View} from 'react-native'
import {GradientButton} from '@/components'
import {useTranslation} from '@/i18n'
import {useRoute} from '@/scenes'
import {AppText, rem, useCommonStyles} from '@/theme'

/** Shows an agreement. The caller decides what happens when it is accepted. */
export function AgreementScreen() {
  const {t} = useTranslation()
  const {contentWithHeader} = useCommonStyles()
  const {agreementText, applyAgreement} = useRoute<'Agreement'>().params

  return (
    <View style={contentWithHeader}>
      <ScrollView contentContainerStyle={styles.text}>
        <AppText>{agreementText}</AppText>
      </ScrollView>
      <GradientButton onPress={applyAgreement} style={styles.button}>
        {t('acceptAgreement')}
      </GradientButton>
    </View>
  )
}

const styles = StyleSheet.create({
  text: {padding: rem(16)},
  button: {width: 'auto', margin: rem(16)},
})
