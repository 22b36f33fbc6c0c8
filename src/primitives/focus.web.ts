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

export const nameWindow: Focus['nameWindow'] = view => {
  const element = view as unknown as HTMLElement | null
  const first = element?.querySelector(
    '[role=heading], [role=radiogroup], [dir=auto]:not([aria-hidden])',
  )
  const title = first?.ariaLabel ?? first?.textContent
  if (title) element?.closest('[role=dialog]')?.setAttribute('aria-label', title)
}

export const keepFocusOutOfHidden: Focus['keepFocusOutOfHidden'] = () => {
  const leftAt = new WeakMap<Node, HTMLElement>()
  let lastLeft: EventTarget | null = null
  document.addEventListener('focusout', ({target}) => {
    lastLeft = target
  })

  const follow = ({target}: {target: Node}) => {
    if (!(target instanceof HTMLElement)) return
    target.inert = target.ariaHidden === 'true'
    if (target.inert) {
      // What covers it may have taken the focus already.
      const focused = [document.activeElement, lastLeft].find(
        element => element instanceof HTMLElement && target.contains(element),
      )
      if (focused) leftAt.set(target, focused as HTMLElement)
    } else {
      if (document.activeElement === document.body) leftAt.get(target)?.focus({preventScroll: true})
      leftAt.delete(target)
    }
  }
  new MutationObserver(changes => changes.forEach(follow)).observe(document, {
    subtree: true,
    attributeFilter: ['aria-hidden'],
  })
}
