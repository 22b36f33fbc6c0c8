import {type PropsWithChildren, useEffect} from 'react'
import {ModalSheetWrapper} from './ModalSheetWrapper'
import {declareSheet, sheetContents} from './modalStore'

/**
 * What a bottom sheet holds. It stands anywhere in its owner and draws nothing there; while its
 * sheet is open the root draws it, always as the owner last drew it.
 */
export function ModalSheet({id, children}: PropsWithChildren<{id: string}>) {
  useEffect(() => declareSheet(id), [id])
  useEffect(() => sheetContents.set(id, children), [id, children])
  return null
}

/** Stands at the root, around all that the sheets cover. */
ModalSheet.Wrapper = ModalSheetWrapper
