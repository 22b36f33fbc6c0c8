/*
 * Shows a header button that dismisses the keyboard, and fades its icon while no keyboard is up.
 * The keyboard's own events drive the fading, not the press, so it also follows a keyboard opened
 * or closed in another way. The button stays pressable while faded.
 */
import MaterialIcons from '@expo/vector-icons/MaterialIcons'
import {useEffect, useState} from 'react'
import {Keyboard, StyleSheet, View} from 'react-native'
import {useTranslation} from '@/i18n'
import {rem, useTheme} from '@/theme'
import {BorderlessButton} from './touchables'

/** For the headers of forms. */
export function HideKeyboardButton() {
  const {colors} = useTheme()
  const {t} = useTranslation()
  // Read once at mount, since no event comes for a keyboard that is already open by then.
  const [isKeyboardShown, setIsKeyboardShown] = useState(() => Keyboard.isVisible())

  useEffect(() => {
    const subscriptions = [
      Keyboard.addListener('keyboardDidShow', () => setIsKeyboardShown(true)),
      Keyboard.addListener('keyboardDidHide', () => setIsKeyboardShown(false)),
    ]
    // Both listeners outlive the component unless they are removed here.
    return () => {
      for (const subscription of subscriptions) subscription.remove()
    }
  }, [])

  return (
    <BorderlessButton
      onPress={() => Keyboard.dismiss()}
      accessibilityLabel={t('accessibility.hideKeyboard')}
      hitSlop={rem(2)}
    >
      <View style={[styles.box, !isKeyboardShown && styles.faded]}>
        <MaterialIcons
          aria-hidden
          name="keyboard-hide"
          style={[styles.icon, {color: colors.basedBlue}]}
        />
      </View>
    </BorderlessButton>
  )
}

const styles = StyleSheet.create({
  box: {width: rem(40), height: rem(40), alignItems: 'center', justifyContent: 'center'},
  faded: {opacity: 0.5},
  icon: {fontSize: rem(18), lineHeight: rem(18)},
})
