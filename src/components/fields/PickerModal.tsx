/*
 * Lists the choices in a bottom sheet and reports the one that is tapped. It holds no choice of
 * its own: the caller passes the selected id and has to pass the new one after onSelect. The sheet
 * is opened from outside through modalId, and it closes itself after a tap.
 */
import {View} from 'react-native'
import {useTranslation} from '@/i18n'
import {AppText, useCommonStyles} from '@/theme'
import {TouchableOpacity} from '../buttons/touchables'
import {ModalSheet} from '../windows/modalSheet/ModalSheet'
import {usePickerStyles} from './pickerStyles'

/** One of the choices. Its id is unique among them. */
export interface PickerItem<Id = string> {
  /**
   * Also serves as the React key after String(), so 1 and "1" in one list would clash.
   */
  id: Id
  name: string
}

export interface PickerModalProps<Id> {
  title?: string
  items: PickerItem<Id>[]
  selectedItemId?: Id
  onSelect: (id: Id) => void
  /** Both are from `useModal`. */
  modalId: string
  closeModal: () => void
  styles?: ReturnType<typeof usePickerStyles>
}

/** A bottom sheet that lists the choices. */
export function PickerModal<Id>({
  title,
  items,
  selectedItemId,
  onSelect,
  modalId,
  closeModal,
  styles: ownStyles,
}: PickerModalProps<Id>) {
  const {t} = useTranslation()
  const pickerStyles = usePickerStyles()
  // The caller's styles replace the usual ones as a whole and aren't merged with them. The hook
  // above runs in either case, as hooks may not be conditional.
  const styles = ownStyles ?? pickerStyles
  const {contentHorizontalPadding} = useCommonStyles()

  return (
    <ModalSheet id={modalId}>
      <View style={contentHorizontalPadding}>
        {!!title && <AppText style={styles.pickerModalTitle}>{title}</AppText>}
        {items.length === 0 && <AppText align="center">{t('emptyList')}</AppText>}
        {items.map(({id, name}, index) => {
          const isSelected = id === selectedItemId
          return (
            <TouchableOpacity
              key={String(id)}
              accessibilityState={{selected: isSelected}}
              onPress={() => {
                // Tapping the item that is already selected reports it again and closes the sheet.
                onSelect(id)
                closeModal()
              }}
              style={[
                styles.pickerModalItem,
                index === items.length - 1 && styles.pickerModalItemLastItem,
              ]}
            >
              <AppText
                style={[
                  styles.pickerModalItemText,
                  isSelected && styles.pickerModalItemTextSelected,
                ]}
              >
                {name}
              </AppText>
            </TouchableOpacity>
          )
        })}
      </View>
    </ModalSheet>
  )
}
