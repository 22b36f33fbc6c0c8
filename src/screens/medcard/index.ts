export {ButtonGroup, type ButtonGroupProps, ButtonGroupSkeleton} from './ButtonGroup'
