/*
 * Shows the name of the chosen item in a field that opens a list when pressed. The choice belongs
 * to the owner: the list and the reset button both report through onChange, and the field changes
 * when a new value comes down. The id from useModal ties the field's press to the sheet rendered
 * below it.
 */
import type {Ref} from 'react'
import {type StyleProp, View, type ViewStyle} from 'react-native'
import {useTranslation} from '@/i18n'
import {AppText, rem, TavIcon} from '@/theme'
import {TouchableOpacity} from '../buttons/touchables'
import {useModal} from '../windows/modalSheet/useModal'
import {InputWrapper} from './InputWrapper'
import {type PickerItem, PickerModal} from './PickerModal'
import {usePickerStyles} from './pickerStyles'

export interface PickerInputProps<Id> {
  ref?: Ref<View>
  label?: string
  items: PickerItem<Id>[]
  value?: Id
  /** Called without an id when the choice is taken back. */
  onChange: (id: Id | undefined) => void
  error?: string
  /**
   * The arrow gives way to the reset button whenever that one is shown, even if this is true.
   */
  isArrowDownIconVisible?: boolean
  isWithResetButton?: boolean
  accessibilityLabel?: string
  style?: StyleProp<ViewStyle>
}

/** A field whose value is chosen from a list. */
export function PickerInput<Id>({
  ref,
  label = '',
  items,
  value,
  onChange,
  error,
  isArrowDownIconVisible = true,
  isWithResetButton = true,
  accessibilityLabel = label,
  style,
}: PickerInputProps<Id>) {
  const styles = usePickerStyles()
  const {t} = useTranslation()
  const {modalId, showModal, closeModal} = useModal()

  // Ids are compared by ===, so object ids must be the same objects as in the list. If no item
  // matches, the name is missing and the field shows no text. The name is also added to what a
  // screen reader hears, such as "City, Paris".
  const chosenName = items.find(({id}) => id === value)?.name
  const isResetButtonVisible = isWithResetButton && !!value

  // The reset button stands beside InputWrapper and not inside it, because the wrapper is itself a
  // button. A tap on the reset thus takes back the choice without opening the list.
  return (
    <View style={style}>
      <InputWrapper
        ref={ref}
        label={label}
        accessibilityLabel={[accessibilityLabel, chosenName].filter(Boolean).join(', ')}
        // An id may be 0.
        hasValue={!!value || !!chosenName}
        error={error}
        withIcon
        onPress={showModal}
      >
        <View style={styles.textValueContainer}>
          <AppText
            numberOfLines={1}
            style={[styles.textValue, isResetButtonVisible && styles.textBesideReset]}
          >
            {chosenName}
          </AppText>
          {isArrowDownIconVisible && !isResetButtonVisible && (
            <View style={styles.arrowDownIconContainer}>
              <TavIcon name="arrowDownSharp" style={styles.icon} />
            </View>
          )}
        </View>
      </InputWrapper>
      {isResetButtonVisible && (
        <View style={styles.resetIconContainer}>
          <TouchableOpacity
            accessibilityLabel={`${t('common.reset')}: ${label}`}
            hitSlop={rem(3)}
            onPress={() => onChange(undefined)}
            style={styles.resetTouchable}
          >
            <View style={styles.resetIconBackground}>
              <TavIcon name="close" style={styles.resetIcon} />
            </View>
          </TouchableOpacity>
        </View>
      )}
      <PickerModal
        items={items}
        selectedItemId={value}
        onSelect={onChange}
        modalId={modalId}
        closeModal={closeModal}
      />
    </View>
  )
}

export default PickerInput
