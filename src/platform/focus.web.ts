import type {RememberFocus} from './focus.types'

export const rememberFocus: RememberFocus = () => {
  const focused = document.activeElement
  return () => {
    if (focused instanceof HTMLElement) focused.focus({preventScroll: true})
  }
}
