import type {PropsWithChildren} from 'react'

/** Draws its children only while `show` is set. */
export const Hidden = ({show = false, children}: PropsWithChildren<{show?: boolean}>) =>
  show ? children : null
