import {
  Align,
  Display,
  Edge,
  FlexDirection,
  Gutter,
  Justify,
  type Node,
  Overflow,
  PositionType,
  Wrap,
} from 'yoga-layout/load'
import type {View} from './tree'

type Setters = Record<string, (...given: unknown[]) => void>

const sizes = [
  'width',
  'height',
  'minWidth',
  'minHeight',
  'maxWidth',
  'maxHeight',
  'flex',
  'flexGrow',
  'flexShrink',
  'flexBasis',
  'aspectRatio',
]

const words = {
  alignItems: Align,
  alignSelf: Align,
  alignContent: Align,
  justifyContent: Justify,
  flexDirection: FlexDirection,
  flexWrap: Wrap,
  overflow: Overflow,
  display: Display,
} as Record<string, object>

const sides = ['Left', 'Right', 'Top', 'Bottom', 'Start', 'End'] as const
const edges = {...Edge, '': Edge.All}
const edgeNames = ['', 'Horizontal', 'Vertical', ...sides] as const

/** "space-between" is SpaceBetween there. */
const enumName = (word: string) =>
  word === 'nowrap'
    ? 'NoWrap'
    : word.replace(/(^|-)(\w)/g, (_all, _dash, letter) => letter.toUpperCase())

const setterOf = (name: string) => `set${name.charAt(0).toUpperCase()}${name.slice(1)}`

const isLength = (value: unknown) =>
  typeof value === 'number' || (typeof value === 'string' && /^auto$|%$/.test(value))

/** Tells the layout engine what a view's style says about its size and place. */
export function applyStyle(node: Node, props: View['props']) {
  const setters = node as unknown as Setters
  const set = (setter: string, value: unknown, ...edge: number[]) => {
    if (isLength(value)) setters[setter]?.call(node, ...edge, value)
  }

  for (const name of sizes) set(setterOf(name), props[name])
  for (const name in words) {
    const value = words[name]?.[enumName(String(props[name])) as never]
    if (value !== undefined) set(setterOf(name), value)
  }
  if (props.position === 'absolute') node.setPositionType(PositionType.Absolute)
  if (props.position === 'static') node.setPositionType(PositionType.Static)

  for (const name of edgeNames) {
    set('setMargin', props[`margin${name}`], edges[name])
    set('setPadding', props[`padding${name}`], edges[name])
    set('setBorder', props[`border${name}Width`], edges[name])
  }
  set('setPosition', props.inset, Edge.All)
  for (const side of sides) set('setPosition', props[side.toLowerCase()], Edge[side])
  set('setGap', props.gap, Gutter.All)
  set('setGap', props.rowGap, Gutter.Row)
  set('setGap', props.columnGap, Gutter.Column)
}
