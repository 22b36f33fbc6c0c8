/*
 * Draws one pressable row for a DevSetting, taking the name and the logo from its appCode. The
 * outer View carries the background, shadow and opacity, while the RectButton inside it takes the
 * press and hands the whole devSetting back to the caller. The row keeps no state: selection and
 * dimming come in as props.
 */
import {type StyleProp, StyleSheet, View, type ViewStyle} from 'react-native'
import {Image, RectButton} from '@/components'
import {getShadow} from '@/primitives/shadow'
import type {DevSetting} from '@/store'
import {AppText, rem, TavIcon, useTheme} from '@/theme'

interface AppCodesItemProps {
  devSetting: DevSetting
  onPress: (devSetting: DevSetting) => void
  isSelected?: boolean
  /** Only the look: the row still reports presses, and the caller decides what they do. */
  isDisabled?: boolean
  style?: StyleProp<ViewStyle>
}

/** One clinic of a brand that has several. */
export function AppCodesItem({
  devSetting,
  onPress,
  isSelected = false,
  isDisabled = false,
  style,
}: AppCodesItemProps) {
  const {colors, isDark} = useTheme()
  const {name, image} = devSetting.appCode
  const background = isDark ? colors.extraLightGrey : colors.extraLightBlue

  // Later entries in a style array win and false ones are skipped, so the caller's style can
  // override everything on the outer View. The shadow is left for unselected rows in the light
  // theme. When a row is both selected and disabled, the name turns grey, because that colour
  // comes after the white one.
  return (
    <View
      style={[
        styles.item,
        {backgroundColor: isSelected ? colors.basedBlue : background},
        !isSelected && !isDark && getShadow(2),
        isDisabled && styles.disabled,
        style,
      ]}
    >
      <RectButton
        onPress={() => onPress(devSetting)}
        accessibilityState={{selected: isSelected}}
        style={styles.row}
      >
        <Image
          source={image}
          contentFit="cover"
          style={[styles.logo, {borderColor: colors.lightGrey, backgroundColor: colors.white}]}
        />
        <AppText
          type="h4"
          style={[
            styles.name,
            isSelected && {color: colors.staticWhite},
            isDisabled && {color: colors.grey},
          ]}
        >
          {name}
        </AppText>
        {isSelected ? (
          <TavIcon name="check-circle" size={rem(20)} color={colors.staticWhite} />
        ) : (
          <TavIcon name="arrowRightSharp" size={rem(10)} color={colors.grey} style={styles.arrow} />
        )}
      </RectButton>
    </View>
  )
}

/**
 * Shared by the card, the button and the logo; the button has to follow the card's corners, or its
 * own would stick out of them.
 */
const RADIUS = rem(12)

const styles = StyleSheet.create({
  item: {borderRadius: RADIUS},
  disabled: {opacity: 0.75},
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: rem(12),
    padding: rem(8),
    borderRadius: RADIUS,
  },
  logo: {width: rem(64), height: rem(64), borderRadius: RADIUS, borderWidth: 1},
  name: {flex: 1},
  arrow: {marginHorizontal: rem(4)},
})
