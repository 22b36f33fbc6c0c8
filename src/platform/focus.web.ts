import type {Focus} from './focus.types'

export const rememberFocus: Focus['rememberFocus'] = () => {
  const focused = document.activeElement
  return () => {
    if (focused instanceof HTMLElement) focused.focus({preventScroll: true})
  }
}

export const moveFocusInto: Focus['moveFocusInto'] = view => {
  const element = view as unknown as HTMLElement | null
  if (!element?.contains(document.activeElement)) element?.focus({preventScroll: true})
}

export const toFocusTarget: Focus['toFocusTarget'] = view => view as unknown as HTMLElement | null
