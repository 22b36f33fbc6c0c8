/*
 * Renders a tinted box with the given text and an info icon beside it; the text takes the width
 * that the icon leaves, and the icon stays at the bottom edge when the text runs over several
 * lines.
 */
import {View} from 'react-native'
import {AppText, borderRadius, createStylesHook, rem, TavIcon, theme} from '@/theme'

/** Why something can't be changed here. */
export function Notice({text}: {text: string}) {
  const styles = useStyles()
  return (
    <View style={styles.box}>
      <AppText type="caption" style={styles.text}>
        {text}
      </AppText>
      <TavIcon name="info" style={styles.icon} />
    </View>
  )
}

const useStyles = createStylesHook(colors => ({
  box: {
    flexDirection: 'row',
    alignItems: 'flex-end',
    gap: rem(8),
    marginHorizontal: theme.screenHSpace,
    marginBottom: rem(16),
    padding: rem(12),
    borderRadius: borderRadius.card,
    backgroundColor: colors.extraLightBlue,
  },
  text: {flex: 1},
  icon: {fontSize: rem(14), color: colors.basedBlue},
}))
