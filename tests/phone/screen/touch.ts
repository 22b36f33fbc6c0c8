import {shownChildren, windowsIn} from './layers'
import {type Box, isGestureButton, isScrollView, type View} from './tree'

type Point = {x: number; y: number}

/** A view may be touched a little beside it. */
function isWithin({x, y}: Point, box: Box | undefined, slop?: View['props']['hitSlop']) {
  if (!box) return false
  const around =
    typeof slop === 'number' ? {left: slop, top: slop, right: slop, bottom: slop} : slop
  const {left = 0, top = 0, right = 0, bottom = 0} = around ?? {}
  return (
    x >= box.pageX - left &&
    x < box.pageX + box.width + right &&
    y >= box.pageY - top &&
    y < box.pageY + box.height + bottom
  )
}

const clips = (view: View) =>
  isScrollView(view) || (view.props.overflow === 'hidden' && !isGestureButton(view))

/**
 * The views that a finger reaches there, the innermost first, as Android finds them. What is raised by
 * `elevation` is shown above the others, but a finger doesn't know of it.
 */
export function viewsAt(roots: View[], boxes: Map<number, Box>, x: number, y: number): View[] {
  const point = {x, y}

  function reach(view: View, isWithinAll: boolean): View[] {
    const {pointerEvents = 'auto', hitSlop} = view.props
    const box = boxes.get(view.tag)
    const isInside = isWithin(point, box)
    if (pointerEvents === 'none' || (!isInside && clips(view))) return []

    if (pointerEvents !== 'box-only') {
      for (const child of shownChildren(view).reverse()) {
        const found = reach(child, isWithinAll && isInside)
        // A list gets the finger from the phone, not from the app, and only within all that it lies in.
        if (found.length) return isScrollView(view) && !isWithinAll ? found : [...found, view]
      }
    }
    return pointerEvents !== 'box-none' && isWithin(point, box, hitSlop) ? [view] : []
  }

  const window = windowsIn(roots).at(-1)
  for (const root of window ? [window] : [...roots].reverse()) {
    const found = reach(root, true)
    if (found.length) return found
  }
  return []
}
