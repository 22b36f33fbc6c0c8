import {
  DarkTheme,
  DefaultTheme,
  NavigationContainer,
  type NavigationContainerProps,
} from '@react-navigation/native'
import {StatusBar} from 'react-native'
import {navigationService} from '@/scenes'
import {useTheme} from '@/theme'

type ContainerProps = Pick<NavigationContainerProps, 'children' | 'onReady' | 'onStateChange'>

/**
 * Has neither links nor a stored state: the parameters of its scenes hold passwords and functions, which
 * mustn't be in an address or in storage.
 */
export function NavigationContainerWithTheme({children, ...handlers}: ContainerProps) {
  const {colors, isDark} = useTheme()
  const {takeNavigator, onUnhandledAction} = navigationService
  const libraryTheme = isDark ? DarkTheme : DefaultTheme
  const theme = {
    ...libraryTheme,
    colors: {
      primary: colors.basedBlue,
      background: colors.white,
      card: colors.white,
      text: colors.black,
      border: colors.lightGrey,
      notification: colors.alert,
    },
  }

  return (
    <NavigationContainer
      ref={takeNavigator}
      theme={theme}
      documentTitle={{enabled: false}}
      onUnhandledAction={onUnhandledAction}
      {...handlers}
    >
      <StatusBar barStyle={isDark ? 'light-content' : 'dark-content'} animated />
      {children}
    </NavigationContainer>
  )
}
