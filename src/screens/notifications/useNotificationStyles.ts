import {StyleSheet} from 'react-native'
import type {ColorPalette} from '@/config/colors'
import {borderRadius, brandStyles, createStylesHookRaw, rem} from '@/theme'

interface Look {
  isRead: boolean
  isImportant: boolean
  isCompact: boolean
}

function createStyles(
  colors: ColorPalette,
  colorsLightTheme: ColorPalette,
  {isRead, isImportant, isCompact}: Look,
) {
  // The dark theme's accents are text colours. As a background for white text they are too light.
  const {redBrick, basedBlue} = isRead ? colors : colorsLightTheme
  const accent = isImportant ? redBrick : basedBlue
  const text = isRead ? colors.black : colors.staticWhite
  const {container, iconContainer, compact} = brandStyles.notification ?? {}
  return StyleSheet.create({
    container: {
      padding: rem(isCompact ? 15 : 10),
      borderRadius: borderRadius.card,
      backgroundColor: isRead ? colors.extraLightBlue : accent,
      ...container,
      ...(isCompact && compact?.container),
    },
    notification: {flexDirection: 'row'},
    iconContainer: {
      alignItems: 'center',
      justifyContent: 'center',
      width: rem(24),
      height: rem(24),
      marginRight: rem(10),
      borderRadius: rem(2),
      backgroundColor: isRead ? colors.extraLightGrey : 'transparent',
      ...iconContainer,
      ...(isCompact && compact?.iconContainer),
    },
    icon: {fontSize: rem(16), color: isRead ? accent : colors.staticWhite},
    content: {flex: 1},
    heading: {flexDirection: 'row'},
    title: {flex: 1, marginTop: rem(2), marginRight: rem(8), color: text},
    time: {fontSize: rem(11), color: isRead ? colors.grey : colors.staticWhite},
    separator: {height: 1, marginTop: rem(10), backgroundColor: colors.line ?? colors.lightGrey},
    body: {marginTop: rem(10), color: text},
    button: {
      alignSelf: 'flex-start',
      marginTop: rem(12),
      marginLeft: rem(34),
      backgroundColor: isRead ? accent : colors.staticWhite,
    },
    buttonText: {color: isRead ? colors.staticWhite : accent},
  })
}

type Styles = ReturnType<typeof createStyles>

/** One style sheet for each look, shared by all cards that have it. */
const useTables = createStylesHookRaw((colors, colorsLightTheme) => {
  const tables: Partial<Record<string, Styles>> = {}
  return (look: Look) => {
    const key = JSON.stringify(look)
    tables[key] ??= createStyles(colors, colorsLightTheme, look)
    return tables[key]
  }
})

export const useNotificationStyles = (look: Look) => useTables()(look)
