/** What a view shows beneath its content: background, border and shadow, as far as Android's views do. */
import {box, type Css, colorOf} from './html'
import {isGestureButton, type View} from './tree'

type Props = View['props']

const sides = ['Top', 'Right', 'Bottom', 'Left']
const corners = ['TopLeft', 'TopRight', 'BottomRight', 'BottomLeft']

/** A gradient has two numbers for each corner. */
const radiusAt = (props: Props, corner: string, index: number) =>
  props.borderRadii?.[2 * index] ?? props[`border${corner}Radius`] ?? props.borderRadius ?? 0

export const radiusOf = (props: Props) =>
  corners.map((corner, index) => `${radiusAt(props, corner, index)}px`).join(' ')

function bordersOf(view: View): Css {
  const {props} = view
  const ofSide = (name: string) => (isGestureButton(view) ? undefined : props[name])
  return Object.fromEntries(
    sides.map(side => {
      const width = ofSide(`border${side}Width`) ?? props.borderWidth ?? 0
      const color = ofSide(`border${side}Color`) ?? props.borderColor ?? 0xff000000
      return [
        `border-${side.toLowerCase()}`,
        `${width}px ${props.borderStyle ?? 'solid'} ${colorOf(color)}`,
      ]
    }),
  )
}

type Shadow = {
  offsetX: number
  offsetY: number
  blurRadius?: number
  spreadDistance?: number
  color?: number
  inset?: boolean
}

function shadowOf(view: View) {
  const {boxShadow, elevation, backgroundColor, shadowColor} = view.props
  // What lets the light through throws no shadow, nor does what is told to have a transparent one.
  const isSeen = elevation && backgroundColor && shadowColor !== 0
  const raised = isSeen ? [`0 ${elevation / 2}px ${elevation * 1.5}px #0003`] : []
  const styled = isGestureButton(view) || !Array.isArray(boxShadow) ? [] : (boxShadow as Shadow[])
  return [
    ...raised,
    ...styled.map(
      ({offsetX, offsetY, blurRadius = 0, spreadDistance = 0, color, inset}) =>
        `${inset ? 'inset ' : ''}${offsetX}px ${offsetY}px ${blurRadius}px ${spreadDistance}px ${colorOf(color) ?? '#000'}`,
    ),
  ].join()
}

/** What lies beneath a view's content. */
export function renderBackground(view: View) {
  const {backgroundColor} = view.props
  const colors = /LinearGradient$/.test(view.viewName) && view.props.colors
  const hasBorder = Object.keys(view.props).some(name => /^border.*Width$/.test(name))
  const shadow = shadowOf(view)
  if (backgroundColor === undefined && !hasBorder && !shadow && !colors) return ''
  return box({
    position: 'absolute',
    inset: 0,
    'box-sizing': 'border-box',
    background: colors ? gradientOf(view.props) : colorOf(backgroundColor),
    'border-radius': radiusOf(view.props),
    ...(hasBorder ? bordersOf(view) : {}),
    'box-shadow': shadow || undefined,
  })
}

function gradientOf({colors, locations, startPoint = [0.5, 0], endPoint = [0.5, 1]}: Props) {
  const angle = Math.atan2(endPoint[1] - startPoint[1], endPoint[0] - startPoint[0]) + Math.PI / 2
  const stops = colors.map((color: number, index: number) =>
    locations ? `${colorOf(color)} ${locations[index] * 100}%` : colorOf(color),
  )
  return `linear-gradient(${angle}rad,${stops})`
}
