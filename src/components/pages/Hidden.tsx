import type {PropsWithChildren} from 'react'

/** Renders its children only while `show` is set. */
export const Hidden = ({show = false, children}: PropsWithChildren<{show?: boolean}>) =>
  show ? children : null
