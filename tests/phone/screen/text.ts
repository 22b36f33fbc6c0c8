import {heightOf, widthOf} from './fonts'
import type {View} from './tree'

export type TextStyle = {
  fontFamily?: string
  fontSize: number
  fontWeight?: string
  fontStyle?: string
  lineHeight?: number
  letterSpacing?: number
  color?: number
  backgroundColor?: number
  textDecorationLine?: string
  textTransform?: string
}
type Run = {text: string; width: number; style: TextStyle}
/** `above` and `below` are empty space around the line. */
type Line = {runs: Run[]; width: number; height: number; above: number; below: number}

const inherited =
  /^(font|lineHeight|letterSpacing|color|textDecorationLine|textTransform|allowFontScaling|maxFontSize)/

/** The texts within a text, each with the style that it inherits. */
function piecesOf(view: View, above: View['props'] = {}): {text: string; props: View['props']}[] {
  if (view.viewName === 'RCTRawText') return [{text: view.props.text ?? '', props: above}]
  const own = Object.entries(view.props).filter(
    ([name, value]) => value != null && inherited.test(name),
  )
  const props = {...above, ...Object.fromEntries(own)}
  return view.children.flatMap(child => piecesOf(child, props))
}

/** Larger letters make lines higher, too. */
function styleOf(props: View['props'], fontScale: number, shrink: number): TextStyle {
  const scale =
    props.allowFontScaling === false
      ? 1
      : Math.min(fontScale, props.maxFontSizeMultiplier || Number.POSITIVE_INFINITY)
  const {fontSize = 14, lineHeight, letterSpacing} = props
  return {
    ...props,
    fontSize: fontSize * scale * shrink,
    lineHeight: lineHeight && lineHeight * scale,
    letterSpacing: letterSpacing && letterSpacing * scale,
  }
}

const toRun = (text: string, style: TextStyle): Run => ({
  text,
  style,
  width:
    widthOf(text, style.fontFamily) * style.fontSize + (style.letterSpacing ?? 0) * text.length,
})

/** What stays together on a line: a word may consist of several texts. */
function wordsOf(view: View, fontScale: number, shrink: number) {
  const words: Run[][] = []
  let isOpen = false
  for (const {text, props} of piecesOf(view)) {
    const style = styleOf(props, fontScale, shrink)
    const shown = style.textTransform === 'uppercase' ? text.toUpperCase() : text
    for (const part of shown.split(/(\n)|(?<=[ \-–—])/).filter(Boolean)) {
      const run = toRun(part, style)
      if (isOpen && part !== '\n') words.at(-1)?.push(run)
      else words.push([run])
      isOpen = !/[\n \-–—]$/.test(part)
    }
  }
  return words
}

const widthOfRuns = (runs: Run[]) => runs.reduce((sum, run) => sum + run.width, 0)

/** A blank at a line's end takes no space. */
function trimmed(runs: Run[]) {
  const last = runs.at(-1)
  return last?.text.endsWith(' ')
    ? [...runs.slice(0, -1), toRun(last.text.trimEnd(), last.style)]
    : runs
}

/** A word that no line can hold is broken anywhere. */
const lettersOf = (word: Run[]) =>
  word.flatMap(({text, style}) => Array.from(text, letter => [toRun(letter, style)]))

function fill(words: Run[][], width: number) {
  const lines: Run[][] = [[]]
  let used = 0
  const add = (word: Run[]) => {
    const needed = widthOfRuns(trimmed(word))
    if (needed > width && word.some(run => run.text.length > 1)) return lettersOf(word).forEach(add)
    if (used && used + needed > width) {
      lines.push([])
      used = 0
    }
    lines.at(-1)?.push(...word)
    used += widthOfRuns(word)
  }
  for (const word of words) {
    if (word[0]?.text === '\n') {
      lines.push([])
      used = 0
    } else add(word)
  }
  return lines
}

function measure(runs: Run[], style: TextStyle): Line {
  const styles = runs.length ? runs.map(run => run.style) : [style]
  const highest = (of: (style: TextStyle) => number) => Math.max(...styles.map(of))
  const space = (side: 'above' | 'below') =>
    highest(({lineHeight, fontFamily, fontSize}) =>
      lineHeight ? 0 : heightOf(fontFamily)[side] * fontSize,
    )
  const shown = trimmed(runs)
  return {
    runs: shown,
    width: widthOfRuns(shown),
    height: highest(each => each.lineHeight || heightOf(each.fontFamily).line * each.fontSize),
    above: space('above'),
    below: space('below'),
  }
}

/** The last line that is shown takes as much of the rest as it can hold. */
function cutOff(runs: Run[], width: number) {
  const dots = toRun('…', (runs[0] as Run).style)
  const letters = lettersOf(runs).flat()
  while (letters.length && widthOfRuns([...letters, dots]) > width) letters.pop()
  return [...letters, dots]
}

/** Breaks a text for any width into as many lines as it asks for and its view shows. */
export function linesOf(view: View, fontScale: number, shrink = 1) {
  const words = wordsOf(view, fontScale, shrink)
  const style = styleOf(piecesOf(view)[0]?.props ?? view.props, fontScale, shrink)
  return (width: number): Line[] => {
    const lines = fill(words, width)
    const limit = view.props.numberOfLines || lines.length
    // Some texts rather shrink than lose their end.
    if (limit < lines.length && view.props.adjustsFontSizeToFit && shrink > 0.3)
      return linesOf(view, fontScale, shrink - 0.05)(width)
    const shown = lines.slice(0, limit)
    if (limit < lines.length) shown[limit - 1] = cutOff(lines.slice(limit - 1).flat(), width)
    return shown.map((runs, index) => {
      const line = measure(runs, style)
      const isLast = index === shown.length - 1
      return {...line, above: index ? 0 : line.above, below: isLast ? line.below : 0}
    })
  }
}

/** A field shows its text in the same way, or in its place what is to be typed. */
export const textOfField = (field: View): View => ({
  ...field,
  props: {...field.props, numberOfLines: field.props.multiline ? field.props.numberOfLines : 1},
  children: [
    {
      tag: 0,
      viewName: 'RCTRawText',
      props: {text: field.props.text || field.props.placeholder || ' '},
      children: [],
    },
  ],
})

export const textOf = (view: View) =>
  piecesOf(view)
    .map(({text}) => text)
    .join('')
