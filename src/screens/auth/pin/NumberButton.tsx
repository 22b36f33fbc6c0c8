import {TouchableOpacity} from '@/components'
import {AppText, createStylesHook, rem, withOpacity} from '@/theme'

interface NumberButtonProps {
  number: number
  onPress: (number: number) => void
}

/** A round key, as large as its row allows. */
export function NumberButton({number, onPress}: NumberButtonProps) {
  const styles = useStyles()
  return (
    <TouchableOpacity onPress={() => onPress(number)} style={styles.key}>
      <AppText style={styles.digit}>{number}</AppText>
    </TouchableOpacity>
  )
}

const useStyles = createStylesHook(colors => ({
  key: {
    height: '100%',
    aspectRatio: 1,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: rem(70),
    backgroundColor: withOpacity(colors.lightGrey, 25),
  },
  digit: {fontSize: rem(25), lineHeight: rem(33)},
}))
