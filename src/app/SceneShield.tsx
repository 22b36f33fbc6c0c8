import type {PropsWithChildren} from 'react'
import {PressShield} from '@/components'
import {selectCurrentScreen, useAppSelector} from '@/store'
import {useCommonStyles} from '@/theme'

/** Shorter than for a window: who knows the way presses on soon, and Back after Back. */
const TIME = 350

/**
 * Takes the second press of a double tap when the first has opened a scene. It would hit whatever the
 * new scene has in that place, and Back would leave two scenes. The rest of the scene works at once.
 */
export function SceneShield({children}: PropsWithChildren) {
  const {fill} = useCommonStyles()
  return (
    <PressShield of={useAppSelector(selectCurrentScreen)} time={TIME} style={fill}>
      {children}
    </PressShield>
  )
}
