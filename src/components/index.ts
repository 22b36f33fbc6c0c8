export {Avatar, type AvatarProps} from './Avatar'
export {BackArrow, type BackArrowProps} from './BackArrow'
export {BottomButton, type BottomButtonProps} from './BottomButton'
export {CheckBox, type CheckBoxProps} from './CheckBox'
export {CheckboxInputWrapper} from './CheckboxInputWrapper'
export {CodeInput} from './CodeInput'
export {ConfirmationCodeForm, type ConfirmationCodeFormProps} from './ConfirmationCodeForm'
export {ContentList, type ContentListProps, Footer, type ListSection} from './ContentList'
export {ContentState, type ContentStateProps} from './ContentState'
export {ControlledTextInput} from './ControlledTextInput'
export {DateInput, type DateInputProps} from './DateInput'
export {DateInputWrapper} from './DateInputWrapper'
export {DebouncedInput, type DebouncedInputProps} from './DebouncedInput'
export {Dialog, type DialogAction, type DialogProps} from './Dialog'
export {makeDocNoPhotoWithCustomBg} from './docNoPhoto'
export {FlatButton} from './FlatButton'
export {FormWrapper, type FormWrapperProps} from './FormWrapper'
export {formStyles} from './formStyles'
export {GradientButton, type GradientButtonProps} from './GradientButton'
export {Hidden} from './Hidden'
export {HideKeyboardButton} from './HideKeyboardButton'
export {Image, type ImageProps} from './Image'
export {InfoRow, type InfoRowProps, useInfoRowStyles} from './InfoRow'
export {
  InputField,
  type InputFieldHandle,
  type InputFieldProps,
  InputFieldTypes,
  type InputKind,
} from './InputField'
export {InputWrapper, type InputWrapperProps} from './InputWrapper'
export {KeyboardAwareScroll} from './KeyboardAwareScroll'
export {ListItem, type ListItemProps} from './ListItem'
export {ListSeparator} from './ListSeparator'
export {Loader, type LoaderProps} from './Loader'
export {LoadingDotFlashing, type LoadingDotFlashingProps} from './LoadingDotFlashing'
export {MenuItem, type MenuItemProps} from './MenuItem'
export {Modal, type ModalProps} from './Modal'
export {ModalSheet} from './modalSheet/ModalSheet'
export {closeModal, isModalOpened, showModal} from './modalSheet/modalStore'
export {Portal} from './modalSheet/Portal'
export {useModal} from './modalSheet/useModal'
export {useModalSheetStyles} from './modalSheet/useModalSheetStyles'
export {
  headerRightButtonStyle,
  headerRightContainerStyle,
  NotificationsIcon,
  type NotificationsIconProps,
} from './NotificationsIcon'
export {PasswordForm, type PasswordFormProps} from './PasswordForm'
export {PickerInput} from './PickerInput'
export {PickerInputWrapper} from './PickerInputWrapper'
export {type PickerItem, PickerModal} from './PickerModal'
export {usePickerStyles} from './pickerStyles'
export {RefreshControl} from './RefreshControl'
export type {RefreshControlProps} from './RefreshControl.types'
export {Row, type RowProps} from './Row'
export {ScreenContainer, type ScreenContainerProps} from './ScreenContainer'
export {SearchInput, type SearchInputProps, useSearchInputStyles} from './SearchInput'
export {SimpleForm, type SimpleFormField, type SimpleFormProps} from './SimpleForm'
export {Skeleton, type SkeletonProps} from './Skeleton'
export {StarRatingPicker, type StarRatingPickerProps} from './StarRatingPicker'
export {StepByStepForm, type StepDescriptor} from './StepByStepForm'
export {SwitchInput, type SwitchInputProps} from './SwitchInput'
export {type TabRecord, Tabs, type TabsProps} from './Tabs'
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
export {useTintColor} from './useTintColor'
export {VirtualizedScrollView} from './VirtualizedScrollView'
