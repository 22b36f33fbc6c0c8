import Ionicons from '@expo/vector-icons/Ionicons'
import type {ComponentProps, ReactNode} from 'react'
import {type StyleProp, type TextStyle, View} from 'react-native'
import {type PlainScene, useNavigation} from '@/scenes'
import {AppText, createStylesHook, rem, TavIcon, useTheme} from '@/theme'
import {TouchableOpacity, type TouchableOpacityProps} from '../buttons/touchables'
import {Row} from '../pages/Row'
import {Loader} from '../signs/Loader'
import {ListSeparator} from './ListSeparator'

export interface MenuItemProps extends Omit<TouchableOpacityProps, 'style' | 'children'> {
  title: string
  /** The scene to open when there is no `onPress`. */
  route?: PlainScene
  isLoading?: boolean
  /** A dot that marks the chosen one of several items. */
  indicator?: boolean
  leftIcon?: ComponentProps<typeof Ionicons>['name']
  rightContent?: ReactNode
  divider?: boolean
  arrow?: boolean
  titleStyle?: StyleProp<TextStyle>
}

/** One line of a menu: opens a scene or runs an action. */
export function MenuItem({
  title,
  route,
  onPress,
  isLoading = false,
  indicator = false,
  leftIcon,
  rightContent,
  divider = true,
  arrow = true,
  titleStyle,
  ...touchableProps
}: MenuItemProps) {
  const styles = useStyles()
  const {colors} = useTheme()
  const navigation = useNavigation()

  const openRoute = route && (() => navigation.navigate(route as never))
  const press = onPress ?? openRoute

  const row = (
    <Row style={styles.row}>
      {leftIcon && (
        <View style={styles.leftIcon}>
          <Ionicons aria-hidden name={leftIcon} size={rem(20)} color={colors.grey} />
        </View>
      )}
      <AppText style={[styles.title, titleStyle]}>{title}</AppText>
      <View style={styles.rightContent}>
        {isLoading ? (
          <Loader small bare />
        ) : indicator ? (
          <View style={styles.indicator} />
        ) : (
          rightContent
        )}
      </View>
      {arrow && <TavIcon name="arrowRightSharp" style={styles.arrow} />}
    </Row>
  )

  return (
    <View style={styles.container}>
      {press ? (
        <TouchableOpacity disabled={isLoading} {...touchableProps} onPress={press}>
          {row}
        </TouchableOpacity>
      ) : (
        row
      )}
      {divider && <ListSeparator />}
    </View>
  )
}

const useStyles = createStylesHook((colors, colorsLightTheme) => ({
  container: {width: '100%', paddingHorizontal: rem(16)},
  row: {minHeight: rem(50), paddingVertical: rem(10)},
  leftIcon: {width: rem(36), marginRight: rem(8), alignItems: 'center'},
  title: {flex: 1, lineHeight: rem(25)},
  rightContent: {marginLeft: rem(8)},
  indicator: {
    width: rem(8),
    height: rem(8),
    borderRadius: rem(4),
    backgroundColor: colors.basedBlue,
  },
  arrow: {marginLeft: rem(24), fontSize: rem(12), color: colorsLightTheme.lightGrey},
}))
