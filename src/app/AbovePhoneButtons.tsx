import type {PropsWithChildren} from 'react'
import {View} from 'react-native'
import {SafeAreaInsetsContext} from 'react-native-safe-area-context'
import {useSafeAreaInsets} from '@/hooks'

/**
 * Keeps the scenes, and what lies over them, above the phone's own buttons. Sheets stand outside: they
 * reach to the window's edge, and keep their content free themselves.
 */
export function AbovePhoneButtons({children}: PropsWithChildren) {
  const insets = useSafeAreaInsets()
  return (
    // A margin, for layers within would reach into a padding.
    <View style={{flex: 1, marginBottom: insets.bottom}}>
      {/* What is kept free here, nothing within keeps free again. */}
      <SafeAreaInsetsContext value={{...insets, bottom: 0}}>{children}</SafeAreaInsetsContext>
    </View>
  )
}
