/*
 * Draws one file of a record as a card with its name and kind, and hands the whole file back when
 * pressed. Whether the clinic has the content decides three things together: if the card can be
 * pressed, how opaque it is and the colour of its arrow.
 */
import {View} from 'react-native'
import type {MmkFile} from '@/api/schema'
import {arrowDownCircleSvg, makeArrowDownCircle} from '@/assets/illustrations'
import {Drawing, TouchableOpacity} from '@/components'
import {AppText, borderRadius, createStylesHook, rem, useTheme} from '@/theme'
import {getDocType} from '@/utils/files'

/** A file of a record. One whose content the clinic hasn't got can't be opened. */
export function FileItem({file, onPress}: {file: MmkFile; onPress: (file: MmkFile) => void}) {
  const {colors} = useTheme()
  const styles = useStyles()
  // A file that doesn't say whether its content exists counts as missing, and can't be opened.
  const {name, extension = '', fileExists = false} = file

  return (
    <TouchableOpacity
      disabled={!fileExists}
      onPress={() => onPress(file)}
      style={[styles.card, !fileExists && styles.missing]}
    >
      <Drawing
        xml={fileExists ? arrowDownCircleSvg : makeArrowDownCircle(colors.lightGrey)}
        width={rem(36)}
        height={rem(36)}
      />
      <View style={styles.texts}>
        <AppText type="bodySecondary" style={styles.name}>
          {name}
        </AppText>
        <AppText type="caption">{getDocType(extension).toUpperCase()}</AppText>
      </View>
    </TouchableOpacity>
  )
}

/**
 * The hook also passes the colours of the light theme, so comparing the two objects tells which
 * theme is on: the card is light blue in the light one and grey otherwise.
 */
const useStyles = createStylesHook((colors, colorsLightTheme) => ({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: rem(12),
    width: '100%',
    marginBottom: rem(10),
    padding: rem(12),
    borderRadius: borderRadius.card,
    backgroundColor: colors === colorsLightTheme ? colors.extraLightBlue : colors.extraLightGrey,
  },
  missing: {opacity: 0.5},
  texts: {flex: 1},
  name: {color: colors.black},
}))
