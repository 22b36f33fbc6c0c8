/** To be called before anything is read from storage. */
export type BeOnlyPage = () => void
