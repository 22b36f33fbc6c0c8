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
    // A margin, not a padding: absolutely placed views within would cover a padding.
    <View style={{flex: 1, marginBottom: insets.bottom}}>
      {/* The space is left here, so nothing within must leave it again. */}
      <SafeAreaInsetsContext value={{...insets, bottom: 0}}>{children}</SafeAreaInsetsContext>
    </View>
  )
}
