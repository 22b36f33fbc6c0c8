import {createContext, useContext} from 'react'

export const InSheet = createContext(false)

/** A sheet rises with the keyboard. What lies in it must not move for the same reason. */
export const useIsInSheet = () => useContext(InSheet)
