import {useSyncExternalStore} from 'react'
import {Keyboard} from 'react-native'
import {createContentStore} from './contentStore'

/*
 * Which sheets are open. Closing takes a while: until its page has gone, a sheet stays in the list
 * as a closing one. What is opened meanwhile is none of that close's business.
 */

export interface OpenSheet {
  readonly id: string
  readonly isClosing: boolean
}

export const CLOSE_DURATION = 300
const HANDLER_DELAY = 10

/** In the order of opening, the top page last. */
let openSheets: readonly OpenSheet[] = []
const listeners = new Set<() => void>()

const subscribe = (listener: () => void) => {
  listeners.add(listener)
  return () => {
    listeners.delete(listener)
  }
}

function update(sheets: readonly OpenSheet[]) {
  openSheets = sheets
  for (const listener of listeners) listener()
}

export const useOpenSheets = () => useSyncExternalStore(subscribe, () => openSheets)

export const isModalOpened = (id: string) =>
  openSheets.some(sheet => sheet.id === id && !sheet.isClosing)

export const useIsModalOpened = (id: string) =>
  useSyncExternalStore(subscribe, () => isModalOpened(id))

export const useIsAnyModalOpened = () =>
  useSyncExternalStore(subscribe, () => openSheets.some(sheet => !sheet.isClosing))

export function showModal(id: string) {
  update([...openSheets.filter(sheet => sheet.id !== id), {id, isClosing: false}])
}

/** Run when their sheet closes, on whatever way. */
const closeHandlers = new Map<string, () => void>()

export function setCloseHandler(id: string, handler: () => void) {
  closeHandlers.set(id, handler)
  return () => {
    closeHandlers.delete(id)
  }
}

/** Closes one sheet, or all of them. */
export function closeModal(id?: string) {
  const closing = openSheets
    .filter(sheet => !sheet.isClosing && (id === undefined || sheet.id === id))
    .map(sheet => ({...sheet, isClosing: true}))
  if (closing.length === 0) return

  Keyboard.dismiss()
  update(openSheets.map(sheet => closing.find(other => other.id === sheet.id) ?? sheet))
  setTimeout(() => {
    for (const sheet of closing) closeHandlers.get(sheet.id)?.()
  }, HANDLER_DELAY)
  setTimeout(() => {
    update(openSheets.filter(sheet => !closing.includes(sheet)))
    for (const sheet of closing) forgetUnusedContent(sheet.id)
  }, CLOSE_DURATION)
}

/** Says whether there was one to close. */
export function closeTopModal() {
  const topSheet = openSheets.findLast(sheet => !sheet.isClosing)
  if (topSheet) closeModal(topSheet.id)
  return topSheet !== undefined
}

export const sheetContents = createContentStore()

const declarations = new Set<{id: string}>()

/** Says that a sheet's owner is there; the returned function says that it has gone. */
export function declareSheet(id: string) {
  const declaration = {id}
  declarations.add(declaration)
  return () => {
    declarations.delete(declaration)
    // Not at once: an owner that is only drawn elsewhere declares its sheet again right away.
    setTimeout(() => {
      if (!isDeclared(id)) closeModal(id)
      forgetUnusedContent(id)
    })
  }
}

const isDeclared = (id: string) => [...declarations].some(declaration => declaration.id === id)

function forgetUnusedContent(id: string) {
  if (!isDeclared(id) && !openSheets.some(sheet => sheet.id === id)) sheetContents.delete(id)
}
