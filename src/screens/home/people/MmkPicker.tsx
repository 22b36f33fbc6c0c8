import {StyleSheet, View} from 'react-native'
import {chooseOwner, type MmkOwner, useChosenOwner, useMmkLinkedList} from '@/api'
import {ContentList, ModalSheet, useModal} from '@/components'
import {rem, theme} from '@/theme'
import {MmkPickerListItem} from './MmkPickerListItem'

/** Shows whose data the app shows, and opens the list of the account's other people. */
export function MmkPicker() {
  const {data: owner} = useChosenOwner()
  const {modalId, showModal, closeModal} = useModal()

  /** Without `useOneAtATime`: a wrong choice can be corrected while it is still being sent. */
  const choose = async (chosen: MmkOwner) => {
    try {
      await chooseOwner(chosen)
    } catch {
      // The header still shows whose data is shown.
    }
    closeModal()
  }

  return (
    <View style={styles.picker}>
      <MmkPickerListItem isMmkPicker item={owner} onPress={showModal} />
      <ModalSheet id={modalId}>
        <MmkPickerList onChoose={choose} />
      </ModalSheet>
    </View>
  )
}

/** The people of the account. */
export function MmkPickerList({onChoose}: {onChoose: (owner: MmkOwner) => void}) {
  const {data: chosen} = useChosenOwner()
  const {data: owners} = useMmkLinkedList()
  return (
    <View style={styles.list}>
      <ContentList
        isPartOfPage
        items={owners}
        keyExtractor={({number}) => number}
        gap={rem(16)}
        renderItem={({item}) => (
          <MmkPickerListItem
            item={item}
            isCurrent={item.number === chosen?.number}
            onPress={onChoose}
          />
        )}
      />
    </View>
  )
}

const styles = StyleSheet.create({
  picker: {flex: 1},
  list: {paddingHorizontal: theme.screenHSpace, paddingBottom: rem(16)},
})
