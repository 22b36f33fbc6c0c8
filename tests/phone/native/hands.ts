/** What a person finds on the screen, and what their finger sets off. */
import type {View} from '../screen/tree'
import {dialogText, pressInDialog} from './dialogs'
import {type} from './fields'
import {openWindows} from './life'
import {findViews, shownTree} from './tree'

/** React's own record of a drawn element. */
type Fiber = {
  return: Fiber | null
  child: Fiber | null
  sibling: Fiber | null
  memoizedProps?: Record<string, unknown>
  stateNode?: {current?: Fiber; canonical?: {nativeTag: number}}
}

export type Name = string | RegExp
const fits = (name: Name, text: unknown) =>
  typeof text === 'string' && (typeof name === 'string' ? text === name : name.test(text))

const isText = /^RCT(Virtual)?Text$/
const isField = /TextInput$/

export const textOf = (view: View): string =>
  view.viewName === 'RCTRawText'
    ? (view.props.text ?? '')
    : view.children.map(textOf).join('').replace(/\s+/g, ' ')

/** What lies beneath another scene is out of sight and reach, and so is what is hidden. */
function visibleChildren({viewName, children}: View) {
  const isActive = ({viewName: name, props}: View) =>
    name === 'RNSScreen' && props.activityState !== 0
  const scenes = viewName === 'RNSScreenContainer' ? children.filter(isActive).slice(-1) : []
  return (scenes.length ? scenes : children).filter(
    ({props}) =>
      props.display !== 'none' && props.importantForAccessibility !== 'no-hide-descendants',
  )
}

/** A window lies over everything else. */
function visibleViews() {
  const window = openWindows().at(-1)?.tag
  const all: View[] = []
  const walk = (view: View) => {
    all.push(view)
    visibleChildren(view).forEach(walk)
  }
  const tree = shownTree()
  const roots = window === undefined ? tree : tree.flatMap(root => find(root, window) ?? [])
  roots.forEach(walk)
  return all
}

function find(view: View, tag: number): View | undefined {
  if (view.tag === tag) return view
  for (const child of view.children) {
    const found = find(child, tag)
    if (found) return found
  }
  return undefined
}

const fieldName = ({props}: View) => props.accessibilityLabel ?? props.placeholder ?? ''

/** All that can be read, as one text. */
export function seenText() {
  const dialog = dialogText()
  if (dialog) return dialog
  const texts = visibleViews().flatMap(view => {
    if (view.viewName === 'RCTRawText') return String(view.props.text ?? '')
    if (isField.test(view.viewName)) return `[${fieldName(view)}: ${view.props.text ?? ''}]`
    return []
  })
  return texts
    .map(text => text.replace(/\s+/g, ' ').trim())
    .filter(Boolean)
    .join(' | ')
}

/**
 * For each view the nearest element around it that can be pressed. React keeps two records of each
 * element; only from the root down it is sure which one holds.
 */
function pressables() {
  const result = new Map<number, Fiber | undefined>()
  let top = findViews(/./)[0]?.instance as Fiber | undefined
  while (top?.return) top = top.return
  const rest: [Fiber | null | undefined, Fiber | undefined][] = [
    [top?.stateNode?.current, undefined],
  ]
  while (rest.length) {
    const [fiber, above] = rest.pop() ?? []
    if (!fiber) continue
    const own = typeof fiber.memoizedProps?.onPress === 'function' ? fiber : above
    const tag = fiber.stateNode?.canonical?.nativeTag
    if (tag !== undefined) result.set(tag, own)
    rest.push([fiber.sibling, above], [fiber.child, own])
  }
  return result
}

const isOff = ({memoizedProps: props}: Fiber) => !!props?.disabled || props?.enabled === false

function buttons() {
  const around = pressables()
  return visibleViews().flatMap(view => {
    const names = [view.props.accessibilityLabel, isText.test(view.viewName) && textOf(view)]
    const fiber = around.get(view.tag)
    return fiber && !isOff(fiber) ? names.filter(Boolean).map(name => ({name, fiber})) : []
  })
}

export const buttonNames = () => [...new Set(buttons().map(({name}) => name as string))]

/** Presses the last button of this name or text. False where there is none. */
export function press(name: Name) {
  if (typeof name === 'string' && pressInDialog(name)) return true
  if (dialogText()) return false
  const button = buttons().findLast(button => fits(name, button.name))
  const press = button?.fiber.memoizedProps?.onPress as ((event: object) => void) | undefined
  press?.({nativeEvent: {}, stopPropagation() {}, preventDefault() {}})
  return !!press
}

type Navigation = {navigate: (scene: string, params?: object) => void}

/** Opens any scene, without the way there. */
export const openScene = (scene: string, params?: object) =>
  (globalThis as unknown as {navigationService: Navigation}).navigationService.navigate(
    scene,
    params,
  )

/** Types into the field of this name. False where there is none, or it takes no text. */
export function fill(name: Name, text: string) {
  const field = visibleViews().findLast(
    view => isField.test(view.viewName) && fits(name, fieldName(view)),
  )
  if (!field || field.props.editable === false) return false
  type(field, text)
  return true
}
