/**
 * A view of the phone, as the app asked for it. Its `props` are those that hold now: what an animation
 * has set, how far a list was scrolled (`contentOffset`) and what was typed (`text`) lie over the app's.
 */
export type View = {
  tag: number
  viewName: string
  // biome-ignore lint/suspicious/noExplicitAny: whatever any of the native views understands.
  props: Record<string, any>
  children: View[]
  instance?: unknown
}

/** Where a view lies: within its parent, and on the screen. */
export type Box = {
  x: number
  y: number
  width: number
  height: number
  pageX: number
  pageY: number
  padding: [top: number, right: number, bottom: number, left: number]
}

/** In points, which needn't be whole. */
export type Window = {width: number; height: number; fontScale: number}

/** Physical pixels for each point. */
export const DENSITY = 2.75

/** How high the keyboard is. */
export const KEYBOARD = 300

export const isText = ({viewName}: View) => viewName === 'RCTText'
export const isField = ({viewName}: View) => /TextInput$/.test(viewName)
export const isDrawing = ({viewName}: View) => /^RNSVGSvgView/.test(viewName)
export const isScrollView = ({viewName}: View) => /ScrollView$/.test(viewName)
export const isWindow = ({viewName}: View) => /ModalHostView$/.test(viewName)
/** The button of the gesture library shows less than a view: no one-sided border, no shadow, no clipping. */
export const isGestureButton = ({viewName}: View) => viewName === 'RNGestureHandlerButton'
