/** Renders the phone's screen as a web page: each view where the phone places it, and with what it shows. */
import {radiusOf, renderBackground} from './background'
import {renderDrawing} from './drawing'
import {box, colorOf, toHtml} from './html'
import {shownChildren, windowsIn} from './layers'
import {linesOf, type TextStyle, textOf, textOfField} from './text'
import {
  type Box,
  isDrawing,
  isField,
  isGestureButton,
  isScrollView,
  isText,
  type View,
  type Window,
} from './tree'

type Props = View['props']

function transformOf({transform}: Props) {
  if (!Array.isArray(transform)) return undefined
  const lengths = /^translate|^perspective/
  return transform
    .flatMap(step => Object.entries(step))
    .map(
      ([name, value]) =>
        `${name}(${value}${lengths.test(name) && typeof value === 'number' ? 'px' : ''})`,
    )
    .join(' ')
}

const ALIGNMENTS: Record<string, string> = {center: 'center', right: 'flex-end'}

function fontOf({fontFamily, fontWeight, fontStyle, fontSize}: TextStyle) {
  // The brand's fonts are a family for each weight: of another weight the phone takes its own font.
  const isOwn = fontFamily && !(Number(fontWeight) >= 700 || fontWeight === 'bold')
  const weight = isOwn ? 'normal' : (fontWeight ?? 'normal')
  return `${fontStyle ?? 'normal'} ${weight} ${fontSize}px ${isOwn ? `'${fontFamily}'` : 'Roboto, sans-serif'}`
}

/** Lines as they were measured, so that what is cut on a phone is cut here. */
function renderText(text: View, {width, height, padding}: Box, fontScale: number, color?: number) {
  const [top, right, bottom, left] = padding
  const lines = linesOf(text, fontScale)(width - left - right + 0.5)
  const used = lines.reduce((sum, line) => sum + line.above + line.height + line.below, 0)
  const free = Math.max(0, height - top - bottom - used)
  const {textAlignVertical, textAlign} = text.props
  let y = top + free * ({center: 0.5, bottom: 1}[textAlignVertical as string] ?? 0)
  return lines
    .map(line => {
      y += line.above
      const runs = line.runs.map(({text, style}) => {
        const css = [
          `font:${fontOf(style)}`,
          `color:${colorOf(color ?? style.color ?? 0xff000000)}`,
          `line-height:${line.height}px`,
          `letter-spacing:${style.letterSpacing ?? 0}px`,
          `text-decoration:${style.textDecorationLine ?? 'none'}`,
          `background:${colorOf(style.backgroundColor) ?? 'none'}`,
        ].join(';')
        return `<span style="${toHtml(css)}">${toHtml(text)}</span>`
      })
      const rendered = box(
        {
          position: 'absolute',
          display: 'flex',
          left,
          width: width - left - right,
          top: y,
          height: line.height,
          'white-space': 'pre',
          'justify-content': ALIGNMENTS[textAlign],
        },
        `<div style="font-size:0;line-height:0">${runs.join('')}</div>`,
      )
      y += line.height + line.below
      return rendered
    })
    .join('')
}

function renderField(field: View, place: Box, fontScale: number) {
  const {
    text = '',
    secureTextEntry,
    placeholderTextColor,
    textAlignVertical = 'center',
  } = field.props
  const shown = {
    ...field.props,
    textAlignVertical,
    text: secureTextEntry ? '•'.repeat(text.length) : text,
  }
  const color = text ? undefined : (placeholderTextColor ?? 0xff888888)
  return renderText(textOfField({...field, props: shown}), place, fontScale, color)
}

/** The address at which `npm run phone` gives the pictures that the phone shows. */
function renderImage({source, contentFit = 'cover', tintColor}: Props) {
  const [{uri, headers} = {} as Props] = [source ?? []].flat()
  if (!uri) return ''
  const query = new URLSearchParams({uri, headers: JSON.stringify(headers ?? {})})
  const address = uri.startsWith('data:') ? uri : `picture?${query}`
  if (tintColor === undefined || tintColor === null) {
    return `<img src="${toHtml(address)}" style="width:100%;height:100%;object-fit:${contentFit}">`
  }
  const mask = `url("${address}") center/${contentFit} no-repeat`
  return box({position: 'absolute', inset: 0, background: colorOf(tintColor), mask})
}

const spinner = box({
  position: 'absolute',
  inset: '15%',
  border: '3px solid #8888',
  'border-top-color': 'transparent',
  'border-radius': '50%',
})

/** Of views that aren't the app's own, such as maps and films, only the name is shown. */
const NATIVE = /WebView|map|PDF|Video|Camera/i
const renderName = ({viewName, props}: View) =>
  box(
    {position: 'absolute', inset: 0, background: '#8884', font: '12px sans-serif', padding: 8},
    toHtml(
      [viewName, props.newSource?.uri ?? props.source?.uri ?? props.path].filter(Boolean).join(' '),
    ),
  )

/** What is clipped, a picture too, leaves its view's border to be seen. */
const withinBorder = (props: View['props']) => ({
  'border-radius': radiusOf(props),
  'clip-path': props.borderWidth && `inset(${props.borderWidth}px round ${radiusOf(props)})`,
})

const elevationOf = ({props}: View) => props.elevation ?? 0

export function renderPage(roots: View[], boxes: Map<number, Box>, {fontScale}: Window) {
  function renderContent(view: View, place: Box) {
    if (isText(view)) return renderText(view, place, fontScale)
    if (isField(view)) return renderField(view, place, fontScale)
    if (isDrawing(view)) return renderDrawing(view, place)
    const inside = shownChildren(view)
      .sort((one, other) => elevationOf(one) - elevationOf(other))
      .map(renderView)
      .join('')
    if (/ExpoImage$/.test(view.viewName)) return renderImage(view.props) + inside
    if (/ProgressBar/.test(view.viewName)) return spinner
    return (NATIVE.test(view.viewName) ? renderName(view) : '') + inside
  }

  function renderView(view: View): string {
    const place = boxes.get(view.tag)
    if (!place) return ''
    const {props} = view
    const clips = isScrollView(view) || /Image$/.test(view.viewName) || props.overflow === 'hidden'
    const {x = 0, y = 0} = props.contentOffset ?? {}
    const content = renderContent(view, place)
    const whole = {position: 'absolute', inset: 0}
    const moved =
      x || y ? box({...whole, transform: `translate(${-x}px,${-y}px)`}, content) : content
    return box(
      {
        position: 'absolute',
        left: place.x,
        top: place.y,
        width: place.width,
        height: place.height,
        opacity: props.opacity,
        transform: transformOf(props),
      },
      renderBackground(view) +
        (clips && !isGestureButton(view)
          ? box({...whole, overflow: 'clip', ...withinBorder(props)}, moved)
          : moved),
      // A script finds it by this name.
      props.accessibilityLabel ?? (isText(view) ? textOf(view) : undefined),
    )
  }

  return [...roots, ...windowsIn(roots)].map(renderView).join('')
}
