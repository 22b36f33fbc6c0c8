import {whenLoaded} from '@/platform/whenLoaded'
import {start} from './start'

// Not `whenLoaded(start)`: that would run the module of `start` at once.
whenLoaded(() => start())
