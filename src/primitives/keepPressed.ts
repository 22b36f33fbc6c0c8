import type {KeepPressed} from './keepPressed.types'

export const keepPressed: KeepPressed = {}
