/**
 * Synchronous: the caller gets nothing to wait for or to undo.
 */
export type SetPageLanguage = (language: string) => void
