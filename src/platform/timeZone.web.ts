import type {TimeZone} from './timeZone.types'

/** A browser's engine follows the zone by itself. */
export const onNewTimeZone: TimeZone['onNewTimeZone'] = () => {}

export const restartApp: TimeZone['restartApp'] = async () => location.reload()
