import {type PropsWithChildren, useDeferredValue} from 'react'

/** Renders its content a moment later, so that the content beside it shows sooner. */
export const Later = ({children}: PropsWithChildren) => useDeferredValue(true, false) && children
