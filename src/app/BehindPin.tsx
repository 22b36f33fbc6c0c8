import type {PropsWithChildren} from 'react'
import {StyleSheet, View} from 'react-native'
import {useCovered} from '@/primitives/covered'
import {selectIsPinOwed, useAppSelector} from '@/store'

/**
 * Lies over the screens. While the PIN is owed, what is in it goes on, such as the connection of a
 * chat, but nobody sees or reaches it. It has to leave the Back button alone meanwhile.
 */
export function BehindPin({children}: PropsWithChildren) {
  const isLocked = useAppSelector(selectIsPinOwed)
  return (
    <View {...useCovered(isLocked)} style={[styles.layer, isLocked && styles.hidden]}>
      {children}
    </View>
  )
}

const styles = StyleSheet.create({
  layer: {...StyleSheet.absoluteFill, pointerEvents: 'box-none'},
  hidden: {opacity: 0, pointerEvents: 'none'},
})
