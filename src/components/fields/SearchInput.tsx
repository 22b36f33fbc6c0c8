/*
 * Draws a search row: a magnifier, the text input, a loader while results are awaited and a button
 * that clears the text. The text belongs to the owner and comes down as value. With debounced the
 * input keeps the keystrokes to itself until typing pauses, so value may lag behind what is seen.
 * The clear button depends on value and thus appears only once the owner has the text.
 */
import MaterialIcons from '@expo/vector-icons/MaterialIcons'
import {useRef} from 'react'
import {type StyleProp, TextInput, type TextStyle, View, type ViewStyle} from 'react-native'
import {useTranslation} from '@/i18n'
import {noFocusRing} from '@/primitives/noFocusRing'
import {reach} from '@/primitives/reach'
import {brandStyles, createStylesHook, fonts, rem, TavIcon, useTheme, useThemedStyle} from '@/theme'
import {TouchableOpacity} from '../buttons/touchables'
import {Hidden} from '../pages/Hidden'
import {Row} from '../pages/Row'
import {Loader} from '../signs/Loader'
import {DebouncedInput, type DebouncedInputProps} from './DebouncedInput'

/**
 * The ref is left out because the row needs it to return the focus, and style because here it
 * means the row. Other input props are passed on and win over the defaults set below.
 */
export interface SearchInputProps extends Omit<DebouncedInputProps, 'ref' | 'style'> {
  isLoading?: boolean
  /** Tells of the text when typing has paused for `delay`, not at every keystroke. */
  debounced?: boolean
  /** The style of the row. */
  style?: StyleProp<ViewStyle>
  textInputStyle?: StyleProp<TextStyle>
}

export function SearchInput({
  value,
  onChangeText,
  placeholder,
  isLoading = false,
  debounced = false,
  style,
  textInputStyle,
  ...inputProps
}: SearchInputProps) {
  const styles = useSearchInputStyles()
  const {colors, isDark} = useTheme()
  const {t} = useTranslation()
  // The two are different components, so changing debounced while the field is shown mounts a new
  // input, and text not yet reported is lost.
  const Input = debounced ? DebouncedInput : TextInput
  const input = useRef<TextInput>(null)
  const hint = placeholder ?? t('common.search')

  // Tells the owner at once, without the delay. In the debounced input the empty value that comes
  // back replaces the typed text and cancels a report still waiting. The focus returns to the
  // input so that the user can go on typing.
  const clear = () => {
    onChangeText('')
    input.current?.focus()
  }

  return (
    <Row style={[useThemedStyle(styles, 'row'), style]}>
      <MaterialIcons aria-hidden name="search" style={styles.searchIcon} />
      <Input
        ref={input}
        style={[styles.inputSearch, textInputStyle]}
        accessibilityLabel={hint}
        placeholder={hint}
        placeholderTextColor={colors.grey}
        underlineColorAndroid="transparent"
        keyboardAppearance={isDark ? 'dark' : 'light'}
        returnKeyType="search"
        value={value}
        onChangeText={onChangeText}
        {...inputProps}
      />
      {isLoading && <Loader bare small />}
      <Hidden show={!!value}>
        <TouchableOpacity
          style={reach(rem(14))}
          accessibilityLabel={t('accessibility.clear')}
          onPress={clear}
        >
          <View style={styles.resetIconContainer}>
            <TavIcon name="close" style={styles.resetIcon} />
          </View>
        </TouchableOpacity>
      </Hidden>
    </Row>
  )
}

/**
 * The brand's styles are spread last in their entries, so they override the values before them.
 */
export const useSearchInputStyles = createStylesHook((colors, colorsLightTheme) => ({
  row: {
    height: rem(35),
    alignItems: 'center',
    gap: rem(6),
    paddingHorizontal: rem(8),
    borderRadius: rem(5),
    ...brandStyles.searchInput?.container,
  },
  row_light: {backgroundColor: colors.extraLightBlue},
  row_dark: {backgroundColor: colors.extraLightGrey},
  searchIcon: {fontSize: rem(20), color: colors.grey},
  inputSearch: {
    flex: 1,
    minWidth: 0,
    height: '100%',
    paddingVertical: 0,
    fontFamily: fonts.regular,
    fontSize: rem(14),
    lineHeight: rem(16),
    color: colors.black,
    ...noFocusRing,
    ...brandStyles.searchInput?.inputSearch,
  },
  resetIconContainer: {
    width: rem(16),
    height: rem(16),
    borderRadius: rem(8),
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colorsLightTheme.lightGrey,
  },
  resetIcon: {
    color: colorsLightTheme.white,
    fontSize: rem(8),
    width: rem(8),
    height: rem(8),
    lineHeight: rem(8),
  },
}))
