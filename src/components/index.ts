export {Image, type ImageProps} from '@/primitives/image'
export {BackArrow, type BackArrowProps} from './buttons/BackArrow'
export {BottomButton, type BottomButtonProps} from './buttons/BottomButton'
export {CloseButton} from './buttons/CloseButton'
export {FlatButton} from './buttons/FlatButton'
export {GradientButton, type GradientButtonProps} from './buttons/GradientButton'
export {HideKeyboardButton} from './buttons/HideKeyboardButton'
export {TextButton, type TextButtonProps} from './buttons/TextButton'
export {
  BorderlessButton,
  RectButton,
  TouchableHighlight,
  TouchableOpacity,
  type TouchableOpacityProps,
  TouchableWithoutFeedback,
  type TouchableWithoutFeedbackProps,
} from './buttons/touchables'
export {CheckBox, type CheckBoxProps} from './fields/CheckBox'
export {CheckboxInputWrapper} from './fields/CheckboxInputWrapper'
export {CodeInput} from './fields/CodeInput'
export {ControlledTextInput} from './fields/ControlledTextInput'
export {DateInput, type DateInputProps} from './fields/DateInput'
export {DateInputWrapper} from './fields/DateInputWrapper'
export {DebouncedInput, type DebouncedInputProps} from './fields/DebouncedInput'
export {
  InputField,
  type InputFieldHandle,
  type InputFieldProps,
  InputFieldTypes,
  type InputKind,
} from './fields/InputField'
export {InputWrapper, type InputWrapperProps} from './fields/InputWrapper'
export {PickerInput} from './fields/PickerInput'
export {PickerInputWrapper} from './fields/PickerInputWrapper'
export {type PickerItem, PickerModal} from './fields/PickerModal'
export {usePickerStyles} from './fields/pickerStyles'
export {SearchInput, type SearchInputProps, useSearchInputStyles} from './fields/SearchInput'
export {StarRatingPicker, type StarRatingPickerProps} from './fields/StarRatingPicker'
export {SwitchInput, type SwitchInputProps} from './fields/SwitchInput'
export {ConfirmationCodeForm, type ConfirmationCodeFormProps} from './forms/ConfirmationCodeForm'
export {FormWrapper, type FormWrapperProps} from './forms/FormWrapper'
export {formStyles} from './forms/formStyles'
export {PasswordForm, type PasswordFormProps} from './forms/PasswordForm'
export {SimpleForm, type SimpleFormField, type SimpleFormProps} from './forms/SimpleForm'
export {StepByStepForm, type StepDescriptor} from './forms/StepByStepForm'
export {SHAKE_DURATION, useShake} from './forms/useShake'
export {CardStrip} from './lists/CardStrip'
export {ContactRow, type ContactRowProps} from './lists/ContactRow'
export {ContentHead} from './lists/ContentHead'
export {ContentList, type ContentListProps, Footer, type ListSection} from './lists/ContentList'
export {ContentState, type ContentStateProps} from './lists/ContentState'
export {DataLoadingError, type DataLoadingErrorProps} from './lists/DataLoadingError'
export {EventItem, type EventItemRowProps} from './lists/EventItem'
export {eventItemStyles, useEventItemStyles} from './lists/eventItemStyles'
export {InfoRow, type InfoRowProps, UNKNOWN_TEXT, useInfoRowStyles} from './lists/InfoRow'
export {ListItem, type ListItemProps} from './lists/ListItem'
export {ListSeparator} from './lists/ListSeparator'
export {MenuItem, type MenuItemProps} from './lists/MenuItem'
export {RecordNotFound} from './lists/RecordNotFound'
export {RefreshControl} from './lists/RefreshControl'
export type {RefreshControlProps} from './lists/RefreshControl.types'
export {usePagedList} from './lists/usePagedList'
export {VirtualizedScrollView} from './lists/VirtualizedScrollView'
export {CannotRender} from './pages/CannotRender'
export {
  clampedInterpolate,
  getScaleOffset,
  useCollapsingScroll,
} from './pages/collapsingHeader'
export {Guard} from './pages/Guard'
export {Hidden} from './pages/Hidden'
export {KeyboardAwareScroll} from './pages/KeyboardAwareScroll'
export {Later} from './pages/Later'
export {PageHeaderBackground} from './pages/PageHeaderBackground'
export {PdfPage} from './pages/PdfPage'
export {Row, type RowProps} from './pages/Row'
export {ScreenContainer, type ScreenContainerProps} from './pages/ScreenContainer'
export {SwipePager} from './pages/SwipePager'
export {TabStrip, type TabStripProps} from './pages/TabStrip'
export {type TabRecord, Tabs, type TabsProps} from './pages/Tabs'
export {WebPage} from './pages/WebPage'
export {Avatar, type AvatarProps} from './signs/Avatar'
export {ClippedText} from './signs/ClippedText'
export {CollapsibleText} from './signs/CollapsibleText'
export {Drawing} from './signs/Drawing'
export {makeDocNoPhotoWithCustomBg} from './signs/docNoPhoto'
export {Loader, type LoaderProps} from './signs/Loader'
export {LoadingDotFlashing, type LoadingDotFlashingProps} from './signs/LoadingDotFlashing'
export {Markdown} from './signs/Markdown'
export type {MarkdownProps} from './signs/MarkdownText'
export {
  headerRightButtonStyle,
  headerRightContainerStyle,
  NotificationsIcon,
  type NotificationsIconProps,
} from './signs/NotificationsIcon'
export {Skeleton, type SkeletonProps} from './signs/Skeleton'
export {useTintColor} from './signs/useTintColor'
export {ActionSheet, type SheetAction} from './windows/ActionSheet'
export {Dialog, type DialogAction, type DialogProps} from './windows/Dialog'
export {InAppBrowser} from './windows/InAppBrowser'
export {Modal, type ModalProps} from './windows/Modal'
export {ModalWindow} from './windows/ModalWindow'
export {ModalSheet} from './windows/modalSheet/ModalSheet'
export {closeModal, isModalOpened, showModal} from './windows/modalSheet/modalStore'
export {Portal} from './windows/modalSheet/Portal'
export {useModal} from './windows/modalSheet/useModal'
export {useModalSheetStyles} from './windows/modalSheet/useModalSheetStyles'
export {useSheetSpace} from './windows/modalSheet/useSheetSpace'
export {PressBeside} from './windows/PressBeside'
