import {
  type Config,
  Direction,
  Edge,
  Errata,
  loadYoga,
  type MeasureFunction,
  MeasureMode,
  type Node,
  PositionType,
} from 'yoga-layout/load'
import {applyStyle} from './style'
import {linesOf, textOfField} from './text'
import {
  type Box,
  DENSITY,
  isDrawing,
  isField,
  isText,
  isWindow,
  type View,
  type Window,
} from './tree'

/** A phone places views on whole pixels. */
const upToPixel = (length: number) => Math.ceil(length * DENSITY) / DENSITY

/** What Android leaves around a field's text where the style doesn't say. */
const withFieldPadding = (props: View['props']): View['props'] => ({
  ...(!('paddingVertical' in props) && {paddingTop: 10, paddingBottom: 11}),
  ...(!('paddingHorizontal' in props) && {paddingLeft: 4, paddingRight: 4}),
  ...props,
})

/** A text that has to wrap takes all the width that it may have. */
function measureText(text: View, {fontScale}: Window, isOneLine = false): MeasureFunction {
  const breakInto = linesOf(text, fontScale)
  return (width, mode) => {
    const unbroken = breakInto(Number.POSITIVE_INFINITY)
    const wanted = upToPixel(Math.max(...unbroken.map(line => line.width)))
    const isFree = isOneLine || mode === MeasureMode.Undefined || wanted <= width
    const lines = isFree ? unbroken : breakInto(width + 0.01)
    return {
      width: mode === MeasureMode.Exactly ? width : isFree ? wanted : width,
      height: upToPixel(
        lines.reduce((sum, line) => sum + line.above + line.height + line.below, 0),
      ),
    }
  }
}

/** How far an animation or a style moves a view from its place. */
function shiftOf({props}: View, {width, height}: {width: number; height: number}) {
  const shift = {x: 0, y: 0}
  if (!Array.isArray(props.transform)) return shift
  const length = (value: number | string, whole: number) =>
    typeof value === 'string' ? (Number.parseFloat(value) / 100) * whole : value
  for (const {translateX = 0, translateY = 0} of props.transform) {
    shift.x += length(translateX, width)
    shift.y += length(translateY, height)
  }
  return shift
}

/** Places all views of a screen as a phone does, with the layout engine that it uses. */
export async function createLayout() {
  const yoga = await loadYoga()
  const config: Config = yoga.Config.create()
  config.setUseWebDefaults(false)
  config.setPointScaleFactor(DENSITY)
  config.setErrata(Errata.All)

  function build(view: View, window: Window): Node {
    const node = yoga.Node.create(config)
    applyStyle(node, isField(view) ? withFieldPadding(view.props) : view.props)
    if (isWindow(view)) {
      node.setPositionType(PositionType.Absolute)
      node.setPosition(Edge.Left, 0)
      node.setPosition(Edge.Top, 0)
      node.setWidth(window.width)
      node.setHeight(window.height)
    }
    if (isText(view)) node.setMeasureFunc(measureText(view, window))
    else if (isField(view))
      node.setMeasureFunc(measureText(textOfField(view), window, !view.props.multiline))
    else if (!isDrawing(view))
      view.children.forEach((child, index) => {
        node.insertChild(build(child, window), index)
      })
    return node
  }

  function read(view: View, node: Node, parent: {x: number; y: number}, boxes: Map<number, Box>) {
    const {left, top, width, height} = node.getComputedLayout()
    const shift = shiftOf(view, {width, height})
    const start = isWindow(view) ? {x: 0, y: 0} : parent
    const pageX = start.x + left + shift.x
    const pageY = start.y + top + shift.y
    const padding = [Edge.Top, Edge.Right, Edge.Bottom, Edge.Left].map(edge =>
      node.getComputedPadding(edge),
    ) as Box['padding']
    boxes.set(view.tag, {x: left, y: top, width, height, pageX, pageY, padding})

    const scrolled = view.props.contentOffset ?? {x: 0, y: 0}
    const origin = {x: pageX - scrolled.x, y: pageY - scrolled.y}
    for (let index = 0; index < node.getChildCount(); index++) {
      read(view.children[index] as View, node.getChild(index), origin, boxes)
    }
  }

  return (roots: View[], window: Window) => {
    const boxes = new Map<number, Box>()
    const screen = yoga.Node.create(config)
    screen.setWidth(window.width)
    screen.setHeight(window.height)
    roots.forEach((root, index) => {
      screen.insertChild(build(root, window), index)
    })
    screen.calculateLayout(window.width, window.height, Direction.LTR)
    roots.forEach((root, index) => {
      read(root, screen.getChild(index), {x: 0, y: 0}, boxes)
    })
    screen.freeRecursive()
    return boxes
  }
}
