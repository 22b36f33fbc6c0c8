/** Remembers what has the focus; the returned function gives it back. */
export type RememberFocus = () => () => void
