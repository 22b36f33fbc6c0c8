import {type PropsWithChildren, useLayoutEffect} from 'react'
import {StyleSheet, View} from 'react-native'
import {rememberFocus} from '@/platform/focus'
import {BottomSheet} from './BottomSheet'
import {COVERED} from './covered'
import {sheetContents, useIsAnyModalOpened, useOpenSheets} from './modalStore'

export const ModalSheetWrapper = ({children}: PropsWithChildren) => (
  <>
    <Background>{children}</Background>
    <SheetHost />
  </>
)

function Background({children}: PropsWithChildren) {
  const isCovered = useIsAnyModalOpened()

  // Whoever opened a sheet with the keyboard goes on from there.
  useLayoutEffect(() => {
    if (!isCovered) return
    const giveFocusBack = rememberFocus()
    return () => {
      setTimeout(giveFocusBack)
    }
  }, [isCovered])

  return (
    <View style={styles.background} {...(isCovered && COVERED)}>
      {children}
    </View>
  )
}

function SheetHost() {
  const contentIds = sheetContents.useIds()
  const sheets = useOpenSheets().filter(({id}) => contentIds.includes(id))
  return sheets.length > 0 && <BottomSheet sheets={sheets} />
}

const styles = StyleSheet.create({
  background: {flex: 1},
})
