import type {OperatorChat} from './operatorChat.types'

/** No such service is built into the app, so nothing may offer to open it. */
export const operatorChat: OperatorChat | undefined = undefined
