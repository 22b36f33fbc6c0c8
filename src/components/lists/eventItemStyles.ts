import {StyleSheet} from 'react-native'
import {appColors, type ColorPalette} from '@/config/colors'
import {borderRadius, brandStyles, createStylesHookRaw, rem} from '@/theme'

export const DATE_WIDTH = rem(72)

/** The styles of the event card, and of its placeholder while it loads. */
export function eventItemStyles(isInverted: boolean, colors: ColorPalette) {
  const text = isInverted ? colors.white : colors.black
  const accent = isInverted ? colors.white : colors.basedBlue
  return StyleSheet.create({
    container: {
      width: '100%',
      overflow: 'hidden',
      borderRadius: borderRadius.card,
      backgroundColor: isInverted ? colors.basedBlue : colors.extraLightBlue,
      ...brandStyles.eventItem?.container,
    },
    event: {flexDirection: 'row'},
    dateContainer: {
      alignItems: 'center',
      justifyContent: 'center',
      width: DATE_WIDTH,
      minWidth: rem(50),
      paddingHorizontal: rem(2),
      paddingVertical: rem(12),
    },
    onlineIconContainer: {
      position: 'absolute',
      bottom: 0,
      left: 0,
      width: rem(28),
      height: rem(28),
    },
    // A triangle in the corner: two borders meet along its long side.
    onlineIconBg: {
      position: 'absolute',
      bottom: 0,
      left: 0,
      width: 0,
      height: 0,
      borderTopWidth: rem(28),
      borderTopColor: 'transparent',
      borderLeftWidth: rem(28),
      borderLeftColor: colors.electricGreen,
    },
    onlineIcon: {
      position: 'absolute',
      bottom: rem(4),
      left: rem(3),
      fontSize: rem(10),
      color: colors.white,
    },
    dayText: {fontSize: rem(24), color: text},
    monthText: {fontSize: rem(12), color: text},
    indicatorContainer: {
      justifyContent: 'center',
      width: rem(2),
      marginVertical: rem(12),
      backgroundColor: colors.white,
    },
    indicator: {
      width: rem(2),
      height: rem(40),
      // That card is dark in both colour schemes.
      backgroundColor: isInverted ? appColors.electricGreen_darkTheme : colors.basedBlue,
    },
    content: {flex: 1, gap: rem(4), padding: rem(12)},
    title: {color: text},
    description: {color: text},
    additionalContent: {minWidth: rem(135)},
    infoRow: {paddingVertical: rem(2)},
    iconContainer: {width: rem(14), marginRight: rem(4)},
    icon: {fontSize: rem(11), color: accent},
    infoRowText: {fontSize: rem(12), lineHeight: rem(16), color: text},
    action: {alignItems: 'flex-end', gap: rem(8), padding: rem(12), paddingTop: 0},
    faded: {opacity: 0.4},
    canceledIconContainer: {
      width: rem(14),
      height: rem(14),
      borderRadius: rem(7),
      backgroundColor: colors.grey,
    },
    canceledIcon: {fontSize: rem(6), color: colors.white},
  })
}

export const useEventItemStyles = createStylesHookRaw(colors => ({
  plain: eventItemStyles(false, colors),
  inverted: eventItemStyles(true, colors),
}))
