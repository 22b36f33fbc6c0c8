/*
 * Wraps the whole app and keeps flash messages above it, since their host is rendered after the
 * children. The height of the call bar comes from the store, and a change of the padding slides
 * for 200 ms.
 */
import type {ReactNode} from 'react'
import {useSafeAreaInsets} from '@/hooks'
import {TransitionView} from '@/primitives/transitionView'
import {selectCallStatusHeight, useAppSelector} from '@/store'
import {useTheme} from '@/theme'
import {FlashMessageHost} from './FlashMessageHost'

/** Moves the app below the bar of a running call. */
export function AppContentWrapper({children}: {children: ReactNode}) {
  const {colors} = useTheme()
  const {top} = useSafeAreaInsets()
  const callStatusHeight = useAppSelector(selectCallStatusHeight)
  // The bar's height already spans the top inset, which screens such as the onboarding add
  // themselves: 64 with an inset of 44 gives 20.
  const paddingTop = callStatusHeight > 0 ? callStatusHeight - top : 0

  return (
    <TransitionView
      role="main"
      transition={sliding}
      style={{flex: 1, backgroundColor: colors.white, paddingTop}}
    >
      {children}
      <FlashMessageHost />
    </TransitionView>
  )
}

const sliding = {transitionProperty: 'paddingTop', transitionDuration: 200} as const
