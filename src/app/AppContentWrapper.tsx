import type {ReactNode} from 'react'
import {SafeAreaInsetsContext} from 'react-native-safe-area-context'
import {useSafeAreaInsets} from '@/hooks'
import {pressNotes} from '@/primitives/lastPress'
import {TransitionView} from '@/primitives/transitionView'
import {selectCallStatusHeight, useAppSelector} from '@/store'
import {useTheme} from '@/theme'
import {FlashMessageHost} from './FlashMessageHost'

/** Moves the app below the bar of a running call, and keeps it above the phone's own buttons. */
export function AppContentWrapper({children}: {children: ReactNode}) {
  const {colors} = useTheme()
  const insets = useSafeAreaInsets()
  const {top, bottom} = insets
  const callStatusHeight = useAppSelector(selectCallStatusHeight)
  const paddingTop = callStatusHeight > 0 ? callStatusHeight - top : 0

  return (
    <TransitionView
      {...pressNotes}
      role="main"
      transition={sliding}
      style={{flex: 1, backgroundColor: colors.white, paddingTop, paddingBottom: bottom}}
    >
      {/* What is kept free here, no scene keeps free again. */}
      <SafeAreaInsetsContext value={{...insets, bottom: 0}}>{children}</SafeAreaInsetsContext>
      <FlashMessageHost />
    </TransitionView>
  )
}

const sliding = {transitionProperty: 'paddingTop', transitionDuration: 200} as const
