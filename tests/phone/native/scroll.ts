/** Lists and strips that a finger or the app scrolls. */
import {viewsAt} from '../screen/touch'
import type {View} from '../screen/tree'
import {
  boxOf,
  change,
  currentProps,
  fire,
  onCommand,
  placeViews,
  shownTree,
  viewOf,
  whenRendered,
} from './tree'

type Offset = {x: number; y: number}

export const isScrollable = ({viewName, props}: View) =>
  /ScrollView$/.test(viewName) && props.scrollEnabled !== false

const offsetOf = (view: View): Offset =>
  offsets.get(view.tag) ?? {x: 0, y: 0, ...view.props.contentOffset}
const offsets = new Map<number, Offset>()

const within = (value: number, most: number) => Math.max(0, Math.min(value, most))

/** How far the content can go. */
function limitOf(view: View): Offset {
  const [frame, content] = [boxOf(view), boxOf(view.children[0])]
  return {
    x: within(content.width - frame.width, 1e9),
    // The keyboard leaves less to be seen.
    y: within(content.height + (currentProps(view).contentInsetBottom ?? 0) - frame.height, 1e9),
  }
}

function tell(view: View, event: string) {
  const [frame, content] = [boxOf(view), boxOf(view.children[0])]
  fire(viewOf(view.tag), event, {
    contentOffset: offsetOf(view),
    contentSize: {width: content.width, height: content.height},
    layoutMeasurement: {width: frame.width, height: frame.height},
    contentInset: {top: 0, left: 0, bottom: 0, right: 0},
    velocity: {x: 0, y: 0},
    zoomScale: 1,
  })
}

/** False where it was at its end already. */
export function scrollTo(view: View, {x, y}: Offset) {
  const [limit, before] = [limitOf(view), offsetOf(view)]
  const offset = {x: within(x, limit.x), y: within(y, limit.y)}
  if (offset.x === before.x && offset.y === before.y) return false
  offsets.set(view.tag, offset)
  change(view, {contentOffset: offset})
  tell(view, 'topScroll')
  return true
}

export const scrollBy = (view: View, by: Offset) => {
  const {x, y} = offsetOf(view)
  return scrollTo(view, {x: x + by.x, y: y + by.y})
}

/** Whether a finger would scroll it from its middle, or from above or below that where something lies over it. */
function isInReach(list: View) {
  const {pageX, pageY, width, height} = boxOf(list)
  const isAt = (part: number) =>
    viewsAt(shownTree(), placeViews(), pageX + width / 2, pageY + height * part).some(
      ({tag}) => tag === list.tag,
    )
  return [0.5, 0.25, 0.75].some(isAt)
}

/**
 * Scrolls a view to the middle of what it lies in, as a patient would who can't press it where it is.
 * `around` begins with the nearest. False where nothing can be scrolled any further.
 */
export function bringToMiddle(view: View | undefined, around: View[]) {
  const place = boxOf(view)
  return around
    .filter(list => isScrollable(list) && isInReach(list))
    .some(list => {
      const frame = boxOf(list)
      return scrollBy(list, {
        x: place.pageX - frame.pageX + (place.width - frame.width) / 2,
        y: place.pageY - frame.pageY + (place.height - frame.height) / 2,
      })
    })
}

export const beginDrag = (view: View) => tell(view, 'topScrollBeginDrag')

/** A strip of pages comes to rest at a whole one. */
export function endDrag(view: View) {
  tell(view, 'topScrollEndDrag')
  tell(view, 'topMomentumScrollBegin')
  const {x, y} = offsetOf(view)
  const {width, height} = boxOf(view)
  const step = view.props.snapToInterval ?? (view.props.pagingEnabled && width)
  if (step) scrollTo(view, {x: Math.round(x / step) * step, y: height ? y : 0})
  tell(view, 'topMomentumScrollEnd')
}

const contentOf = ({children: [content]}: View) =>
  (content?.children ?? []).map(({tag}) => {
    const {y, height} = boxOf(viewOf(tag))
    return {tag, top: y, end: y + height}
  })
const contents = new Map<number, ReturnType<typeof contentOf>>()

// What is being read keeps its place while more comes above it.
whenRendered(
  /ScrollView$/,
  view => {
    const before = contents.get(view.tag) ?? []
    contents.set(view.tag, contentOf(view))
    const {y} = offsetOf(view)
    const held = before.find(({end}) => end > y) ?? before.at(-1)
    const isThere = held && viewOf(held.tag)
    if (isThere) scrollBy(view, {x: 0, y: boxOf(isThere).y - held.top})
  },
  view => view.props.maintainVisibleContentPosition && contentOf(view),
)

onCommand('scrollTo', (view, [x, y]) => void scrollTo(view, {x, y} as Offset))
onCommand('scrollToEnd', view => void scrollTo(view, limitOf(view)))
onCommand('flashScrollIndicators', () => {})
