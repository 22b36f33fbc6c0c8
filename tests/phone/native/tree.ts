/** The views that the app has asked for, as Fabric keeps them, and where they lie on the screen. */
import type {Box, View} from '../screen/tree'
import {host, setTimer} from './host'

/** The name tells the animation library that a view goes to its runtime as it is, not as a copy. */
type Native = View & {REANIMATED_MAGIC_KEY: true}
type Handler = (instance: object, event: string, body: object) => void

let handleEvent: Handler | undefined
const surfaces = new Map<number, View[]>()
let views = new Map<number, View>()
let boxes: Map<number, Box> | undefined
let isAwaited = false
const toldPlaces = new Map<number, string>()
/** What holds now in place of what the app asked for: typed text, how far a list was scrolled. */
const changes = new Map<number, Record<string, unknown>>()
const watchers: ((view: View) => void)[] = []

const NOWHERE: Box = {x: 0, y: 0, width: 0, height: 0, pageX: 0, pageY: 0, padding: [0, 0, 0, 0]}

/** For a view that does something by itself once it is rendered, and again when it shows something else. */
export function whenRendered(
  viewName: RegExp,
  act: (view: View) => void,
  whatItShows: (view: View) => unknown = () => true,
) {
  const shown = new Map<number, string>()
  watchers.push(view => {
    if (!viewName.test(view.viewName)) return
    const subject = JSON.stringify(whatItShows(view))
    if (subject === undefined || shown.get(view.tag) === subject) return
    shown.set(view.tag, subject)
    act(view)
  })
}

type EventListener = (view: View, event: string, body: object) => void
const eventListeners: EventListener[] = []
export const onEvent = (listener: EventListener) => eventListeners.push(listener)

/** Tells the app of an event on a view. */
export function fire(view: View | undefined, event: string, body: object = {}) {
  if (!view) return
  for (const listener of eventListeners) listener(view, event, body)
  handleEvent?.(view.instance as object, event, {target: view.tag, ...body})
}

export const viewOf = (tag: number | undefined) => views.get(tag as number)
export const findViews = (viewName: RegExp) =>
  [...views.values()].filter(view => viewName.test(view.viewName))

/** Lays over the app's own properties what has happened on the screen since. */
export function change(view: View, props: Record<string, unknown>) {
  changes.set(view.tag, {...changes.get(view.tag), ...props})
  boxes = undefined
  if (!Object.keys(props).every(name => MOVES_NOTHING.test(name))) placeAgain()
}

/** The app's own properties hold again. */
export function takeBack(tag: number, names: string[]) {
  const rest = {...changes.get(tag)}
  for (const name of names) delete rest[name]
  changes.set(tag, rest)
}

/** What the app has set with `setNativeProps` holds until it renders these properties again. */
const setByApp = new Map<number, string[]>()

function setNativeProps(view: View, props: View['props']) {
  change(view, props)
  setByApp.set(view.tag, Object.keys(props))
}

function giveWay({tag}: View, props: object) {
  const names = (setByApp.get(tag) ?? []).filter(name => name in props)
  if (names.length) takeBack(tag, names)
}

/** Changes of these properties aren't reported, for they don't move other views. */
const MOVES_NOTHING = /^(opacity|transform|contentOffset|zIndex|.*[cC]olor|.*Radius)$/

/** Places are worked out when they are asked for, or a moment later for listeners. */
function placeAgain() {
  boxes = undefined
  if (isAwaited) return
  isAwaited = true
  setTimer(tellAll, 1)
}

/** A view's properties as they are now. */
export const currentProps = ({tag, props}: View): View['props'] => ({...props, ...changes.get(tag)})

const withChanges = (view: View): View => ({
  ...view,
  props: currentProps(view),
  children: view.children.map(withChanges),
})

/** The whole screen, as it is to be seen. */
export const shownTree = () => [...surfaces.values()].flat().map(withChanges)

export const placeViews = () => {
  boxes ??= host.layOut(shownTree())
  return boxes
}
export const boxOf = (view: View | undefined) => placeViews().get(view?.tag as number) ?? NOWHERE

/** More than an animation of the app's own could want. A phone gets warm and its battery empties. */
const MOST_RENDERS_IN_A_SECOND = 200
let second = 0
let renders = 0
let allRenders = 0
/** How often the app has rendered since it was started. */
export const countRenders = () => allRenders

function countRender() {
  const now = Math.floor(host.clock.uptime() / 1000)
  renders = now === second ? renders + 1 : 1
  second = now
  allRenders += 1
  if (renders === MOST_RENDERS_IN_A_SECOND) host.fault('The app renders without end')
}

const renderingListeners: (() => void)[] = []
export const beforeRendering = (listener: () => void) => renderingListeners.push(listener)

function commit(surface: number, roots: View[]) {
  countRender()
  for (const listener of renderingListeners) listener()
  surfaces.set(surface, roots)
  views = new Map()
  const remember = (view: View) => {
    views.set(view.tag, view)
    view.children.forEach(remember)
  }
  for (const root of [...surfaces.values()].flat()) remember(root)
  for (const tag of changes.keys()) if (!views.has(tag)) changes.delete(tag)
  placeAgain()
}

function tellAll() {
  isAwaited = false
  for (const view of views.values()) {
    tellPlace(view)
    for (const watch of watchers) watch(view)
  }
}

function tellPlace(view: View) {
  const {x, y, width, height} = boxOf(view)
  const place = [x, y, width, height].join()
  if (toldPlaces.get(view.tag) === place) return
  toldPlaces.set(view.tag, place)
  if (view.props.onLayout) fire(view, 'topLayout', {layout: {x, y, width, height}})
}

const rectangle = (view: View) => {
  const {pageX, pageY, width, height} = boxOf(view)
  return [pageX, pageY, width, height]
}

/** The way from one view to another within it. Whatever is scrolled or shifted on it doesn't count. */
function wayTo(view: View, from: View): {x: number; y: number} | undefined {
  if (view.tag === from.tag) return {x: 0, y: 0}
  for (const child of from.children) {
    const {x, y} = boxOf(child)
    const rest = wayTo(view, child)
    if (rest) return {x: x + rest.x, y: y + rest.y}
  }
  return undefined
}

type Tell = (...place: number[]) => void
const measures = {
  measure(view: View, tell: Tell) {
    const {x, y, width, height, pageX, pageY} = boxOf(view)
    tell(x, y, width, height, pageX, pageY)
  },
  measureInWindow: (view: View, tell: Tell) => tell(...rectangle(view)),
  measureLayout(view: View, from: View, fail: () => void, tell: Tell) {
    const {width, height} = boxOf(view)
    const way = wayTo(view, viewOf(from.tag) ?? from)
    if (way) tell(way.x, way.y, width, height)
    else fail()
  },
  getBoundingClientRect: rectangle,
}

/** What the app asks of a single view: to take the focus, to scroll. */
type Command = (view: View, given: unknown[]) => void
const commands = new Map<string, Command>()
export const onCommand = (name: string, command: Command) => commands.set(name, command)

export function dispatchCommand(view: View, name: string, given: unknown[] = []) {
  const command = commands.get(name)
  if (!command) host.fault(`No view takes the command ${name}: see tests/phone/native/tree.ts`)
  const current = viewOf(view.tag)
  if (current) setTimer(() => command?.(current, given), 1)
}

const uiManager = {
  ...measures,
  createNode: (
    tag: number,
    viewName: string,
    _surface: number,
    props: View['props'],
    instance: object,
  ): Native => ({
    tag,
    viewName,
    props: props ?? {},
    instance,
    children: [],
    REANIMATED_MAGIC_KEY: true,
  }),
  cloneNode: (view: View) => ({...view}),
  cloneNodeWithNewChildren: (view: View, children: View[] = []) => ({...view, children}),
  cloneNodeWithNewProps(view: View, props: View['props']) {
    giveWay(view, props)
    return {...view, props: {...view.props, ...props}}
  },
  cloneNodeWithNewChildrenAndProps(
    view: View,
    first: View[] | View['props'],
    props: object = first,
  ) {
    giveWay(view, props)
    return {...view, props: {...view.props, ...props}, children: props === first ? [] : first}
  },
  createChildSet: () => [],
  appendChild(parent: View, child: View) {
    parent.children.push(child)
    return parent
  },
  appendChildToSet: (set: View[], child: View) => void set.push(child),
  completeRoot: commit,
  registerEventHandler(handler: Handler) {
    handleEvent = handler
  },
  dispatchCommand,
  configureNextLayoutAnimation() {},
  sendAccessibilityEvent() {},
  findShadowNodeByTag_DEPRECATED: () => null,
  setNativeProps,
  compareDocumentPosition: () => 0,
  setIsJSResponder() {},
  unstable_DefaultEventPriority: 32,
  unstable_DiscreteEventPriority: 2,
  unstable_ContinuousEventPriority: 8,
  unstable_IdleEventPriority: 268435456,
  unstable_getCurrentEventPriority: () => 32,
}

Object.assign(globalThis, {nativeFabricUIManager: uiManager})

/** What `ref.current` measures itself with. */
export const domModule = {
  ...measures,
  linkRootNode: () => ({}),
  getChildNodes: () => [],
  getParentNode: () => null,
  isConnected: (view: View) => views.has(view.tag),
  getOffset: (view: View) => [null, boxOf(view).y, boxOf(view).x],
  getScrollPosition: () => [0, 0],
  getScrollSize: (view: View) => rectangle(view).slice(2),
  getInnerSize: (view: View) => rectangle(view).slice(2),
  getBorderWidth: () => [0, 0, 0, 0],
  getTagName: () => 'RN:View',
  getTextContent: () => '',
  compareDocumentPosition: () => 0,
  setNativeProps,
}
