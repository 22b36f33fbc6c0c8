/** A clinic's name may be broken over two lines. */
export const toOneLine = (name: string) => name.replace('\n', ' ')
