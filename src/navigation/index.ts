export {MainStack} from './MainStack'
export {PinStack} from './PinStack'
export {SignUpStack} from './SignUpStack'
