/** Absent, without entries, or nothing but blanks. Numbers and switches are never empty. */
export function isEmpty(value: unknown): boolean {
  if (value === undefined || value === null) return true
  if (typeof value === 'string') return !value.trim()
  return typeof value === 'object' && Object.keys(value).length === 0
}

/** @spare What the server's name of a file tells. */
export function getFileMeta(content: string) {
  const [date, userId, size, name] = content.split('$')
  return {date, userId, size, name}
}
/** @spare */
export function getImageMeta(content: string) {
  const [date, userId, width, height] = content.split('$')
  return {date, userId, width, height}
}

/** @spare */
export function splitFileName(fileName: string) {
  const dot = fileName.lastIndexOf('.')
  return dot < 0
    ? {name: fileName, ext: ''}
    : {name: fileName.slice(0, dot), ext: fileName.slice(dot + 1)}
}

/** @spare Whether a web address stands anywhere in the text. */
export const isUrl = (text: string) => /https?:\/\/([\w-]+\.)+[\w-]+(\/[\w\s./?%&=-]*)?/i.test(text)

/** @spare */
export const isContainStr = (needle: string, text: string) => text.includes(needle)
