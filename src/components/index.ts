export {Avatar, type AvatarProps} from './Avatar'
export {BackArrow, type BackArrowProps} from './BackArrow'
export {BottomButton, type BottomButtonProps} from './BottomButton'
export {CodeInput} from './CodeInput'
export {Dialog, type DialogAction, type DialogProps} from './Dialog'
export {makeDocNoPhotoWithCustomBg} from './docNoPhoto'
export {FlatButton} from './FlatButton'
export {formStyles} from './formStyles'
export {GradientButton, type GradientButtonProps} from './GradientButton'
export {Hidden} from './Hidden'
export {HideKeyboardButton} from './HideKeyboardButton'
export {Image, type ImageProps} from './Image'
export {
  InputField,
  type InputFieldHandle,
  type InputFieldProps,
  InputFieldTypes,
  type InputKind,
} from './InputField'
export {InputWrapper, type InputWrapperProps} from './InputWrapper'
export {KeyboardAwareScroll} from './KeyboardAwareScroll'
export {Loader, type LoaderProps} from './Loader'
export {LoadingDotFlashing, type LoadingDotFlashingProps} from './LoadingDotFlashing'
export {Modal, type ModalProps} from './Modal'
export {ModalSheet} from './modalSheet/ModalSheet'
export {closeModal, isModalOpened, showModal} from './modalSheet/modalStore'
export {Portal} from './modalSheet/Portal'
export {useModal} from './modalSheet/useModal'
export {useModalSheetStyles} from './modalSheet/useModalSheetStyles'
export {Row, type RowProps} from './Row'
export {ScreenContainer, type ScreenContainerProps} from './ScreenContainer'
export {TextButton, type TextButtonProps} from './TextButton'
export {
  BorderlessButton,
  RectButton,
  TouchableHighlight,
  TouchableOpacity,
  type TouchableOpacityProps,
  TouchableWithoutFeedback,
  type TouchableWithoutFeedbackProps,
} from './touchables'
export {SHAKE_DURATION, useShake} from './useShake'
