import type {ReactNode} from 'react'
import Animated from 'react-native-reanimated'
import {useSafeAreaInsets} from '@/hooks'
import {selectCallStatusHeight, useAppSelector} from '@/store'
import {useTheme} from '@/theme'
import {FlashMessageHost} from './FlashMessageHost'

/** Moves the app below the bar of a running call, and keeps it above the phone's own buttons. */
export function AppContentWrapper({children}: {children: ReactNode}) {
  const {colors} = useTheme()
  const {top, bottom} = useSafeAreaInsets()
  const callStatusHeight = useAppSelector(selectCallStatusHeight)
  const paddingTop = callStatusHeight > 0 ? callStatusHeight - top : 0

  return (
    <Animated.View
      role="main"
      style={[sliding, {backgroundColor: colors.white, paddingTop, paddingBottom: bottom}]}
    >
      {children}
      <FlashMessageHost />
    </Animated.View>
  )
}

const sliding = {flex: 1, transitionProperty: 'paddingTop', transitionDuration: 200} as const
