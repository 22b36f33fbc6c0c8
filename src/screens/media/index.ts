export {SelectMediaScene} from './SelectMediaScene'
export {TakePhotoOrVideoScene} from './TakePhotoOrVideoScene'
