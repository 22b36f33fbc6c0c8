/** Nothing for a text that holds no object. */
export function readJson<Data extends object>(text: string): Data | undefined {
  try {
    const data = JSON.parse(text)
    return data && typeof data === 'object' ? data : undefined
  } catch {
    return undefined
  }
}
