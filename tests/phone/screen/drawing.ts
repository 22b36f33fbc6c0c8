/** Turns the phone's views for SVG drawings into a browser's elements, which have other names. */
import {colorOf, toAttributes} from './html'
import type {View} from './tree'

const elements: Record<string, string> = {
  RNSVGCircle: 'circle',
  RNSVGClipPath: 'clipPath',
  RNSVGDefs: 'defs',
  RNSVGEllipse: 'ellipse',
  RNSVGGroup: 'g',
  RNSVGLine: 'line',
  RNSVGLinearGradient: 'linearGradient',
  RNSVGMask: 'mask',
  RNSVGPath: 'path',
  RNSVGRect: 'rect',
}

type Brush = {type: number; payload?: number; brushRef?: string} | number | null

function paintOf(brush: Brush) {
  if (brush === null || brush === undefined) return 'none'
  if (typeof brush === 'number') return colorOf(brush)
  if (brush.type === 1) return `url(#${brush.brushRef})`
  return brush.type === 0 ? colorOf(brush.payload) : 'currentColor'
}

/** Pairs of a place and a colour. */
const stopsOf = (gradient: number[] = []) =>
  gradient
    .map((value, index) =>
      index % 2 ? '' : `<stop offset="${value}" stop-color="${colorOf(gradient[index + 1])}"/>`,
    )
    .join('')

function drawShape(view: View): string {
  const element = elements[view.viewName]
  if (!element) return ''
  const {propList = [], gradient, gradientUnits, matrix, ...props} = view.props
  const given = (name: string, value: unknown) => (propList.includes(name) ? value : undefined)
  const attributes = toAttributes({
    id: props.name,
    d: props.d,
    x: props.x,
    y: props.y,
    width: element === 'rect' ? props.width : undefined,
    height: element === 'rect' ? props.height : undefined,
    cx: props.cx,
    cy: props.cy,
    r: props.r,
    rx: props.rx,
    ry: props.ry,
    x1: props.x1,
    y1: props.y1,
    x2: props.x2,
    y2: props.y2,
    opacity: props.opacity,
    gradientUnits: gradient && (gradientUnits ? 'userSpaceOnUse' : 'objectBoundingBox'),
    transform: matrix && `matrix(${matrix})`,
    fill: given('fill', paintOf(props.fill)),
    'fill-opacity': props.fillOpacity,
    'fill-rule': props.fillRule === 0 ? 'evenodd' : undefined,
    stroke: given('stroke', paintOf(props.stroke)),
    'stroke-width': given('strokeWidth', props.strokeWidth),
    'stroke-linecap': ['butt', 'round', 'square'][props.strokeLinecap],
    'stroke-linejoin': ['miter', 'round', 'bevel'][props.strokeLinejoin],
    'stroke-dasharray': props.strokeDasharray,
    'stroke-dashoffset': props.strokeDashoffset,
  })
  return `<${element} ${attributes}>${stopsOf(gradient)}${view.children.map(drawShape).join('')}</${element}>`
}

export function renderDrawing(
  {props, children}: View,
  {width, height}: {width: number; height: number},
) {
  const {minX = 0, minY = 0, vbWidth = width, vbHeight = height, align, meetOrSlice} = props
  const viewBox = `${minX} ${minY} ${vbWidth || width} ${vbHeight || height}`
  const fit = `${align ?? 'xMidYMid'} ${meetOrSlice ? 'slice' : 'meet'}`
  return `<svg width="${width}" height="${height}" viewBox="${viewBox}" preserveAspectRatio="${fit}">${children.map(drawShape).join('')}</svg>`
}
