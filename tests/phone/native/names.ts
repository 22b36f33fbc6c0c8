/** How a flow names something that is seen: by its whole text, or by a part of it. */
export type Name = string | RegExp

export const fits = (name: Name, text: unknown) =>
  typeof text === 'string' && (typeof name === 'string' ? text === name : name.test(text))
