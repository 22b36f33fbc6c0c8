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

type Apply = (node: Node, value: never) => void
/** What each property of a style tells the layout engine. */
const applied = new Map<string, Apply>()

const capitalized = (name: string) => `${name.charAt(0).toUpperCase()}${name.slice(1)}`

/** The engine's setter of that name takes an edge first, where there is one. */
const setter =
  (name: string, ...edge: number[]): Apply =>
  (node, value) =>
    (node as unknown as Record<string, (...given: unknown[]) => void>)[name]?.(...edge, value)

function length(property: string, name: string, ...edge: number[]) {
  const set = setter(name, ...edge)
  applied.set(property, (node, value) => {
    if (typeof value === 'number' || /^auto$|%$/.test(value)) set(node, value)
  })
}

for (const name of ['width', 'height', 'minWidth', 'minHeight', 'maxWidth', 'maxHeight']) {
  length(name, `set${capitalized(name)}`)
}
for (const name of ['flex', 'flexGrow', 'flexShrink', 'flexBasis', 'aspectRatio']) {
  length(name, `set${capitalized(name)}`)
}

const sides = ['Left', 'Right', 'Top', 'Bottom', 'Start', 'End'] as const
const edges = {...Edge, '': Edge.All}
for (const name of ['', 'Horizontal', 'Vertical', ...sides] as const) {
  length(`margin${name}`, 'setMargin', edges[name])
  length(`padding${name}`, 'setPadding', edges[name])
  length(`border${name}Width`, 'setBorder', edges[name])
}
length('inset', 'setPosition', Edge.All)
for (const side of sides) length(side.toLowerCase(), 'setPosition', Edge[side])
length('gap', 'setGap', Gutter.All)
length('rowGap', 'setGap', Gutter.Row)
length('columnGap', 'setGap', Gutter.Column)

/** "space-between" is SpaceBetween there. */
const enumName = (word: string) =>
  word === 'nowrap' ? 'NoWrap' : word.split('-').map(capitalized).join('')

const words: Record<string, [setter: string, values: object]> = {
  alignItems: ['setAlignItems', Align],
  alignSelf: ['setAlignSelf', Align],
  alignContent: ['setAlignContent', Align],
  justifyContent: ['setJustifyContent', Justify],
  flexDirection: ['setFlexDirection', FlexDirection],
  flexWrap: ['setFlexWrap', Wrap],
  overflow: ['setOverflow', Overflow],
  display: ['setDisplay', Display],
  position: ['setPositionType', PositionType],
}
for (const [property, [name, values]] of Object.entries(words)) {
  const set = setter(name)
  applied.set(property, (node, word) => {
    const value = values[enumName(word) as never]
    if (value !== undefined) set(node, value)
  })
}

/** Tells the layout engine what a view's style says about its size and place. */
export function applyStyle(node: Node, props: View['props']) {
  for (const name in props) {
    const value = props[name]
    if (value !== null && value !== undefined) applied.get(name)?.(node, value as never)
  }
}
