import {createContext, useContext} from 'react'

export const InSheet = createContext(false)

/** A sheet rises with the keyboard, so its content must not move up a second time. */
export const useIsInSheet = () => useContext(InSheet)
