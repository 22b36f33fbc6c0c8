import type {BeOnlyPage} from './onlyPage.types'

/** A phone runs the app once. */
export const beOnlyPage: BeOnlyPage = () => {}
