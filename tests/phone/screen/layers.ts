/** What lies above what, and what isn't seen at all. */
import {isWindow, type View} from './tree'

const isHidden = ({viewName, props}: View) =>
  props.display === 'none' ||
  (viewName === 'RNSScreen' && props.activityState === 0) ||
  (viewName === 'ModalHostView' && props.visible === false)

const zIndexOf = ({props}: View) => props.zIndex ?? 0

/** The views within one, the lowest first. Windows aren't among them. */
export const shownChildren = ({children}: View) =>
  children
    .filter(child => !isHidden(child) && !isWindow(child))
    .sort((one, other) => zIndexOf(one) - zIndexOf(other))

/** Windows lie over everything else, wherever the app has put them. */
export function windowsIn(views: View[]): View[] {
  return views.flatMap(view => {
    if (isHidden(view)) return []
    return [...(isWindow(view) ? [view] : []), ...windowsIn(view.children)]
  })
}
