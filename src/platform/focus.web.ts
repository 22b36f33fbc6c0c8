/*
 * Steers the browser's keyboard focus and what screen readers find, by working on the page's
 * elements directly. Views are treated as the HTML elements that they are in a browser.
 */
import type {Focus} from './focus.types'

export const rememberFocus: Focus['rememberFocus'] = () => {
  const focused = document.activeElement
  return () => {
    if (focused instanceof HTMLElement) focused.focus({preventScroll: true})
  }
}

export const moveFocusInto: Focus['moveFocusInto'] = view => {
  const element = view as unknown as HTMLElement | null
  // Focus that is already inside stays where it is.
  if (!element?.contains(document.activeElement)) element?.focus({preventScroll: true})
}

export const toFocusTarget: Focus['toFocusTarget'] = view => view as unknown as HTMLElement | null

export const nameWindow: Focus['nameWindow'] = view => {
  const element = view as unknown as HTMLElement | null
  const first = element?.querySelector(
    '[role=heading], [role=radiogroup], [dir=auto]:not([aria-hidden])',
  )
  // The first match in page order gives the name, by its label or else its text.
  const title = first?.ariaLabel ?? first?.textContent
  if (title) element?.closest('[role=dialog]')?.setAttribute('aria-label', title)
}

export const keepFocusOutOfHidden: Focus['keepFocusOutOfHidden'] = () => {
  const follow = ({target}: {target: Node}) => {
    // `aria-hidden` alone leaves buttons reachable with the Tab key; `inert` takes them out, and
    // comes off again with the attribute.
    if (target instanceof HTMLElement) target.inert = target.ariaHidden === 'true'
  }
  new MutationObserver(changes => changes.forEach(follow)).observe(document, {
    subtree: true,
    attributeFilter: ['aria-hidden'],
  })
}
