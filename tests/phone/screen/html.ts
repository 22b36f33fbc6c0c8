export const toHtml = (text: unknown) =>
  String(text).replace(/&/g, '&amp;').replace(/</g, '&lt;').replace(/"/g, '&quot;')

export const toAttributes = (attributes: Record<string, unknown>) =>
  Object.entries(attributes)
    .filter(([, value]) => value !== undefined && value !== null)
    .map(([name, value]) => `${name}="${toHtml(value)}"`)
    .join(' ')

/** The phone's colours are numbers: alpha, red, green, blue. */
export function colorOf(color: unknown) {
  if (typeof color !== 'number') return color as string | undefined
  const part = (shift: number) => (color >>> shift) & 255
  return `rgba(${part(16)},${part(8)},${part(0)},${part(24) / 255})`
}

export type Css = Record<string, string | number | undefined>

/** A box at its place. Plain numbers are points. */
export function box(css: Css, content = '', name?: string) {
  const style = Object.entries(css)
    .filter(([, value]) => value !== undefined)
    .map(
      ([name, value]) =>
        `${name}:${value}${typeof value === 'number' && name !== 'opacity' ? 'px' : ''}`,
    )
    .join(';')
  return `<div ${toAttributes({style, 'aria-label': name})}>${content}</div>`
}
