import {whenLoaded} from '@/platform/whenLoaded'
import {start} from './start'

// Not `whenLoaded(start)`: that would run the module at once.
whenLoaded(() => start())
