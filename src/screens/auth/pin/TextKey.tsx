import {StyleSheet} from 'react-native'
import {BorderlessButton} from '@/components'
import {AppText, rem, useTheme} from '@/theme'

interface TextKeyProps {
  children: string
  onPress: () => void
}

/** A key of the PIN pad that bears a word. */
export function TextKey({children, onPress}: TextKeyProps) {
  const {colors} = useTheme()
  return (
    <BorderlessButton onPress={onPress} style={styles.key}>
      <AppText
        align="center"
        numberOfLines={1}
        adjustsFontSizeToFit
        style={[styles.text, {color: colors.grey}]}
      >
        {children}
      </AppText>
    </BorderlessButton>
  )
}

const styles = StyleSheet.create({
  // The longest word of the three languages, for a browser doesn't make it smaller.
  key: {width: rem(110), paddingVertical: rem(16)},
  text: {fontSize: rem(14)},
})
