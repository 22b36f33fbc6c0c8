import {StyleSheet, View} from 'react-native'
import {chooseOwner, showApiError, useMmkLinkedList} from '@/api'
import {DataLoadingError} from '@/components'
import {useTranslation} from '@/i18n'
import {AppText, rem, theme} from '@/theme'
import {MmkPickerList} from './MmkPicker'

/** Where the clinic can't say who was chosen last, the patient can. */
export function UnknownOwner({onRetry}: {onRetry: () => unknown}) {
  const {t} = useTranslation()
  const {data: owners} = useMmkLinkedList()

  return (
    <View style={styles.place}>
      {owners.length === 0 ? (
        <DataLoadingError onRetry={onRetry} />
      ) : (
        <>
          <AppText type="h2" role="heading" style={styles.question}>
            {t('Home.whoseData')}
          </AppText>
          <MmkPickerList onChoose={owner => chooseOwner(owner).catch(showApiError)} />
        </>
      )}
    </View>
  )
}

const styles = StyleSheet.create({
  place: {paddingVertical: rem(16)},
  question: {marginHorizontal: theme.screenHSpace, marginBottom: rem(16)},
})
