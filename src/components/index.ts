export {Hidden} from './Hidden'
export {
  BorderlessButton,
  RectButton,
  TouchableHighlight,
  TouchableOpacity,
  type TouchableOpacityProps,
  TouchableWithoutFeedback,
  type TouchableWithoutFeedbackProps,
} from './touchables'
