import type {PropsWithChildren} from 'react'
import {StyleSheet, View} from 'react-native'
import {useCovered} from '@/primitives/covered'
import {selectIsPinOwed, useAppSelector} from '@/store'

/**
 * A layer over the screens. While the PIN is owed, its content goes on working, such as the chat's
 * connection, but can't be seen or pressed. The content must ignore the Back button meanwhile.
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
