/*
 * Draws the back arrow and settles what a press on it does. With no way back it renders nothing; a
 * caller's own handler goes straight to the drawing part, and otherwise an inner component
 * supplies one that pops the navigation.
 */
import {View} from 'react-native'
import {useTranslation} from '@/i18n'
import {reach} from '@/primitives/reach'
import {useNavigation} from '@/scenes'
import {rem, TavIcon, useNavigationStyles} from '@/theme'
import {TouchableOpacity, type TouchableOpacityProps} from './touchables'

export interface BackArrowProps extends TouchableOpacityProps {
  color?: string
  /** False on the first scene of a stack: nothing is rendered. */
  canGoBack?: boolean
}

/** Goes back one scene, unless it is given another way back. */
export function BackArrow({canGoBack = true, ...arrowProps}: BackArrowProps) {
  if (!canGoBack) return null
  // Hooks can't be called conditionally, so the choice is made between components: `useNavigation`
  // runs only where no `onPress` was given.
  return arrowProps.onPress ? <Arrow {...arrowProps} /> : <SceneBackArrow {...arrowProps} />
}

function SceneBackArrow(arrowProps: BackArrowProps) {
  const navigation = useNavigation()
  // `onPress` stands after the spread, or an explicit `onPress={undefined}` would replace it.
  return <Arrow {...arrowProps} onPress={() => navigation.goBack()} />
}

function Arrow({color, style, ...touchableProps}: BackArrowProps) {
  const styles = useNavigationStyles()
  const {t} = useTranslation()
  return (
    <TouchableOpacity
      accessibilityLabel={t('common.back')}
      {...touchableProps}
      style={[reach(rem(12)), style]}
    >
      <View style={styles.headerButton}>
        <TavIcon name="back-arrow" color={color} style={styles.headerIconBack} />
      </View>
    </TouchableOpacity>
  )
}
