/*
 * Draws the app with its open sheets on top. Both halves read the same store, so a sheet that
 * starts closing uncovers the background at once, while the host keeps it until it leaves the
 * list.
 */
import type {PropsWithChildren} from 'react'
import {StyleSheet, View} from 'react-native'
import {useCovered} from '@/primitives/covered'
import {BottomSheet} from './BottomSheet'
import {sheetContents, useIsAnyModalOpened, useOpenSheets} from './modalStore'

export const ModalSheetWrapper = ({children}: PropsWithChildren) => (
  <>
    <Background>{children}</Background>
    <SheetHost />
  </>
)

const Background = ({children}: PropsWithChildren) => (
  <View style={styles.background} {...useCovered(useIsAnyModalOpened())}>
    {children}
  </View>
)

function SheetHost() {
  const contentIds = sheetContents.useIds()
  // A sheet opened before its content was handed over is held back until its id turns up among the
  // contents.
  const sheets = useOpenSheets().filter(({id}) => contentIds.includes(id))
  return sheets.length > 0 && <BottomSheet sheets={sheets} />
}

const styles = StyleSheet.create({
  background: {flex: 1},
})
