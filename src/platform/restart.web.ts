/*
 * Names no time zone, and resolves without restarting anything.
 */
import type {Restart} from './restart.types'

export const getTimeZone: Restart['getTimeZone'] = () => undefined
export const restartApp: Restart['restartApp'] = async () => {}
