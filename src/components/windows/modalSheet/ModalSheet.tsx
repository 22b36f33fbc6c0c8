import {type PropsWithChildren, useEffect} from 'react'
import {ModalSheetWrapper} from './ModalSheetWrapper'
import {declareSheet, sheetContents} from './modalStore'

/**
 * The content of a bottom sheet. It can stand anywhere in its owner and renders nothing there. While
 * the sheet is open, `ModalSheet.Wrapper` renders the owner's latest content at the root.
 */
export function ModalSheet({id, children}: PropsWithChildren<{id: string}>) {
  useEffect(() => declareSheet(id), [id])
  useEffect(() => sheetContents.set(id, children), [id, children])
  return null
}

/** Stands at the root, around all that the sheets cover. */
ModalSheet.Wrapper = ModalSheetWrapper
