import {type PropsWithChildren, useDeferredValue} from 'react'

/** Draws its content a moment after what stands beside it, which needn't wait for it. */
export const Later = ({children}: PropsWithChildren) => useDeferredValue(true, false) && children
