import {StyleSheet, View} from 'react-native'
import {chooseOwner, holdOwner, type MmkOwner, showApiError, useMmkLinkedList} from '@/api'
import {DataLoadingError} from '@/components'
import {useTranslation} from '@/i18n'
import {noteOtherButtons} from '@/primitives/secondTap'
import {AppText, rem, theme} from '@/theme'
import {MmkPickerList} from './MmkPicker'

/** Asks the patient whose data to show, since the clinic couldn't say who was chosen last. */
export function UnknownOwner({onRetry}: {onRetry: () => unknown}) {
  const {t} = useTranslation()
  const {data: owners} = useMmkLinkedList()

  const choose = (owner: MmkOwner) => {
    // At once, for the clinic may be as unable to store the choice as it was to tell it.
    holdOwner(owner.number)
    // The tiles below move up to where the names were.
    noteOtherButtons()
    chooseOwner(owner).catch(showApiError)
  }

  return (
    <View style={styles.place}>
      {owners.length === 0 ? (
        <DataLoadingError onRetry={onRetry} />
      ) : (
        <>
          <AppText type="h2" role="heading" style={styles.question}>
            {t('Home.whoseData')}
          </AppText>
          <MmkPickerList onChoose={choose} />
        </>
      )}
    </View>
  )
}

const styles = StyleSheet.create({
  place: {paddingVertical: rem(16)},
  question: {marginHorizontal: theme.screenHSpace, marginBottom: rem(16)},
})
