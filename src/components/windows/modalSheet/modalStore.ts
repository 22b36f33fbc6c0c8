import {useSyncExternalStore} from 'react'
import {Keyboard} from 'react-native'
import {makeObservable} from '@/utils/observable'
import {createContentStore} from './contentStore'

/*
 * Which sheets are open. Closing takes a while: until its page has gone, a sheet stays in the list
 * as a closing one. A sheet that is opened meanwhile stays open.
 */

export interface OpenSheet {
  readonly id: string
  readonly isClosing: boolean
}

export const CLOSE_DURATION = 300
const HANDLER_DELAY = 10

/** In the order of opening, the top page last. */
const openSheets = makeObservable<readonly OpenSheet[]>([])

export const useOpenSheets = () => useSyncExternalStore(openSheets.subscribe, openSheets.get)

export const isModalOpened = (id: string) =>
  openSheets.get().some(sheet => sheet.id === id && !sheet.isClosing)

export const useIsModalOpened = (id: string) =>
  useSyncExternalStore(openSheets.subscribe, () => isModalOpened(id))

export const useIsAnyModalOpened = () =>
  useSyncExternalStore(openSheets.subscribe, () => openSheets.get().some(sheet => !sheet.isClosing))

export function showModal(id: string) {
  openSheets.set([...openSheets.get().filter(sheet => sheet.id !== id), {id, isClosing: false}])
}

/** Each runs when its sheet closes, by the patient or by the app. */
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
    .get()
    .filter(sheet => !sheet.isClosing && (id === undefined || sheet.id === id))
    .map(sheet => ({...sheet, isClosing: true}))
  if (closing.length === 0) return

  Keyboard.dismiss()
  openSheets.set(
    openSheets.get().map(sheet => closing.find(other => other.id === sheet.id) ?? sheet),
  )
  setTimeout(() => {
    for (const sheet of closing) closeHandlers.get(sheet.id)?.()
  }, HANDLER_DELAY)
  setTimeout(() => {
    openSheets.set(openSheets.get().filter(sheet => !closing.includes(sheet)))
    for (const sheet of closing) forgetUnusedContent(sheet.id)
  }, CLOSE_DURATION)
}

/** Answers whether a sheet was open. */
export function closeTopModal() {
  const topSheet = openSheets.get().findLast(sheet => !sheet.isClosing)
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
    // Not at once: an owner that only moves to another place declares its sheet again right away.
    setTimeout(() => {
      if (!isDeclared(id)) closeModal(id)
      forgetUnusedContent(id)
    })
  }
}

const isDeclared = (id: string) => [...declarations].some(declaration => declaration.id === id)

function forgetUnusedContent(id: string) {
  if (!isDeclared(id) && !openSheets.get().some(sheet => sheet.id === id)) sheetContents.delete(id)
}
