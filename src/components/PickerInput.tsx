/*
 * Shows the name of the chosen item in a field and opens a bottom sheet with the choices when
 * pressed. `PickerInput` holds no choice itself: it reports an id, or undefined on reset, through
 * `onChange` and shows what comes back as `value`. `useModal` ties the field to its sheet: the
 * sheet is registered under `modalId`, the field opens it with `showModal`, and a choice ends in
 * `closeModal`. `PickerModal` is exported too, for a sheet opened by something other than this
 * field.
 */
import type {Ref} from 'react'
import {type StyleProp, View, type ViewStyle} from 'react-native'
import {useTranslation} from '@/i18n'
import {AppText, createStylesHook, fonts, rem, TavIcon, useCommonStyles} from '@/theme'
import {InputWrapper} from './InputWrapper'
import {ModalSheet} from './modalSheet/ModalSheet'
import {useModal} from './modalSheet/useModal'
import {TouchableOpacity} from './touchables'

/** One of the choices. Its id is unique among them. */
export interface PickerItem<Id = string> {
  /**
   * Compared with `===` to find the chosen item, and turned into a string for the row's key. Ids
   * must therefore differ as strings, too: 1 and '1' would share a key.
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
  /**
   * Runs after every choice, so `onSelect` needn't close the sheet.
   */
  closeModal: () => void
  /**
   * Takes the place of the default styles as a whole and isn't merged with them, so it has to be a
   * complete set.
   */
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
  // Called even when the caller brings styles, because hooks must run in the same order on every
  // render.
  const pickerStyles = usePickerStyles()
  const styles = ownStyles ?? pickerStyles
  const {contentHorizontalPadding} = useCommonStyles()

  return (
    <ModalSheet id={modalId}>
      <View style={contentHorizontalPadding}>
        {!!title && <AppText style={styles.pickerModalTitle}>{title}</AppText>}
        {items.map(({id, name}, index) => {
          const isSelected = id === selectedItemId
          return (
            <TouchableOpacity
              key={String(id)}
              accessibilityState={{selected: isSelected}}
              onPress={() => {
                // The choice is reported before the sheet closes. Pressing the row that is already
                // selected reports its id again; it doesn't take the choice back.
                onSelect(id)
                closeModal()
              }}
              // The space above it is part of it.
              hitSlop={{top: rem(10), bottom: rem(1)}}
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

export interface PickerInputProps<Id> {
  /**
   * Points at the `InputWrapper`, whereas `style` goes to the outer view, which holds the reset
   * button as well.
   */
  ref?: Ref<View>
  label?: string
  items: PickerItem<Id>[]
  value?: Id
  /** Called without an id when the choice is taken back. */
  onChange: (id: Id | undefined) => void
  error?: string
  /**
   * The arrow gives way to the reset button while that is shown, so the two don't appear together.
   */
  isArrowDownIconVisible?: boolean
  isWithResetButton?: boolean
  /**
   * Read out together with the chosen name: "City" and "Paris" become "City, Paris", and an empty
   * part is left out. The reset button is named after `label` instead.
   */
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

  // Undefined when nothing is chosen, and also when `items` doesn't hold the id, for instance
  // while a list is still loading. The field then shows no name, but a truthy `value` still counts
  // as a choice and can be reset.
  const chosenName = items.find(({id}) => id === value)?.name
  // Goes by the value's truthiness, as `hasValue` below does, so an id of 0 doesn't count as a
  // choice here.
  const isResetButtonVisible = isWithResetButton && !!value

  // The reset button lies beside the `InputWrapper` in the tree and is laid over it by its style,
  // so that a press on it clears the value without reaching the field's own `showModal`.
  return (
    <View style={style}>
      <InputWrapper
        ref={ref}
        label={label}
        accessibilityLabel={[accessibilityLabel, chosenName].filter(Boolean).join(', ')}
        hasValue={!!value}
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

/**
 * The reset button is 18 wide with a padding of 10 on both sides, 18 + 2 × 10 = 38, which is the
 * right margin of `textBesideReset`; change them together, or a long name runs under the button.
 * The arrow and the reset button take their colours from the light palette in either scheme, while
 * the sheet's title and rows follow the current one.
 */
export const usePickerStyles = createStylesHook((colors, colorsLightTheme) => ({
  textValueContainer: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    minHeight: 40,
    paddingTop: rem(5),
    paddingBottom: rem(15),
  },
  textValue: {flexShrink: 1, marginRight: rem(18)},
  textBesideReset: {marginRight: rem(38)},
  arrowDownIconContainer: {alignItems: 'center', justifyContent: 'center'},
  icon: {fontSize: rem(16), color: colorsLightTheme.lightGrey},
  resetIconContainer: {
    position: 'absolute',
    top: rem(20),
    right: 0,
    height: rem(30),
    justifyContent: 'center',
  },
  resetTouchable: {padding: rem(10)},
  resetIconBackground: {
    width: rem(18),
    height: rem(18),
    borderRadius: rem(9),
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colorsLightTheme.lightGrey,
  },
  resetIcon: {fontSize: rem(9), color: colorsLightTheme.white},
  pickerModalTitle: {
    marginBottom: rem(26),
    fontSize: rem(24),
    lineHeight: rem(28),
    fontFamily: fonts.bold,
    color: colors.black,
  },
  pickerModalItem: {
    marginTop: rem(10),
    paddingBottom: rem(12),
    borderBottomWidth: rem(1),
    borderBottomColor: colors.lightGrey,
  },
  pickerModalItemLastItem: {borderBottomWidth: 0},
  pickerModalItemText: {color: colors.black},
  pickerModalItemTextSelected: {color: colors.basedBlue},
}))
