/**
 * What each scene is opened with. Callbacks may travel in it, passwords do: nothing here may be
 * written to an address or to storage.
 */
import type {NavigatorScreenParams} from '@react-navigation/native'
import type {ReactNode} from 'react'
import type {
  ClinicFilial,
  ConfirmationCodeInfo,
  Direction,
  DoctorInfo,
  DoctorSpecialization,
  DrugIntake,
  InvoiceSummary,
  NotificationItem,
  PaymentStatus,
  PromoActionItem,
  VisitKind,
} from '@/api/schema'
import type {BrandConfig} from '@/config/brand.types'
import type {ConsultationType} from '@/config/constants'
import type {FastDecisionKind} from '@/config/quickActions'
import type {PushMessage} from '@/store/pushNotifications'
import type {DoctorSpeciality} from '@/utils/doctorSpecialities'

// Signing in

/** What a guest has chosen travels along every way to an account. */
type WithBooking = {
  /** the booking to go on with after the sign-in */
  confirmVisitProps?: ConfirmVisitProps
}

export type SignInWithEmailParams = WithBooking & {
  /** fills the login field */
  login?: string
}

export type ConfirmLoginParams = WithBooking & {
  /** trimmed, in lower case */
  login: string
  password: string
  /** asks for a new code as the scene opens */
  shouldResendCode?: boolean
  /** how the code was sent that the patient is to type */
  confirmationCodeInfo?: ConfirmationCodeInfo
}

export type ResetPasswordParams = WithBooking & {phoneOrEmail?: string}
export type ChangePasswordParams = WithBooking & {login?: string}
export type AgreementParams = {agreementText: string; applyAgreement: () => void}

export type PinFlowParams = {
  title?: string
  onSuccess: (pin: string) => void
  /** goes back without one */
  onCancel?: () => void
  cancelText?: string
}

// Results

export type SuccessScreenParams = {
  title?: string
  headerShown?: boolean
  text: string
  secondaryText?: string
  /** "Got it" without one */
  buttonText?: string
  /** goes back without one */
  onClose?: () => void
}

export type StatusScreenParams = {
  title?: string
  /** the header carries the title, not the screen */
  headerShown?: boolean
  /** the drawing's SVG text */
  imageSvg: string
  subTitle: string
  text?: string | null
  /** no button without it */
  gotoButtonText?: string
  gotoButtonIsSecondary?: boolean
  /** goes back without one */
  gotoScreen?: 'Home' | 'Clinics'
  /** ends on the first scene of the tab */
  gotoAndClearNavigation?: boolean
}

export type NetworkRequestErrorScreenParams = {
  title?: string
  error?: string
  customBtnText?: string
  customBtnAction?: () => void
}

// Booking and visits

export type SpecsParams = {clinic?: ClinicFilial; consultationType?: ConsultationType}

export type VisitKindsParams = {
  clinic?: ClinicFilial
  consultationType?: ConsultationType
  spec?: DoctorSpecialization
}

export type DoctorsScreenParams = {
  title?: string
  specialization?: DoctorSpecialization | DoctorSpeciality
  clinicId?: number
  /** this doctor alone */
  doctorId?: number
  visitKindId?: number
  consultationType?: ConsultationType
  /** the direction that the visit is booked under */
  directionId?: Direction['id']
}

export type ChooseDoctorParams = {favoriteOnly?: boolean}

/** Plain data only: it may have to wait for a sign-in, stored as JSON. */
export type ConfirmVisitProps = {
  doctor: DoctorInfo
  /** "YYYYMMDDHHmmss"; without it the patient asks the clinic for a time */
  timeSlot?: string
  /** "YYYY-MM-DD" */
  date: string
  visitKind?: VisitKind
  directionId?: Direction['id']
}

export type VisitSuccessInfo = {
  visitId: number
  doctorId: number
  clinicId?: number
  doctor: DoctorInfo
  visitKind?: VisitKind
  /** "YYYYMMDDHHmmss" */
  timeSlot: string
}

export type VisitSuccessParams = {
  isGuestRequest: boolean
  /** absent after a request for a visit */
  visitInfo?: VisitSuccessInfo
  isPaid?: boolean
}

export type VisitInfoParams = {
  visitId: number
  clinicId?: number
  shouldOpenChatAndJoinConference?: boolean
}

export type CallDoctorHomeSuccessParams = {title: string; text?: string}
export type QuestionnaireParams = {formGuid: string; objId: string}

export type InvoicesParams = {
  /** the tab to open */
  paymentStatus?: PaymentStatus
  /** opens with the details of this one */
  invoice?: Pick<InvoiceSummary, 'id' | 'clinicId'> | null
  clinicId?: number
}

/** An invoice, or the brand's own payment page. */
export type PaymentWebParams = {headerLeft?: () => ReactNode} & (
  | {invoiceId: number; clinicId?: number}
  | NonNullable<BrandConfig['custom_payment_web_props']>
)

export type PostPaymentParams = {success?: boolean}

// Doctors and clinics

export type DoctorTab = 'about' | 'schedule'
export type DoctorScreenParams = {doctorId: number; clinicId?: number; initialTab?: DoctorTab}
export type DoctorReviewsParams = {doctorId: number}
export type DoctorReviewAddParams = {doctorId: number; clinicId: number}

export type ClinicsParams = {
  /** true or absent: a row opens the clinic's page; false: its specialities */
  isAboutClinicSelector?: boolean
}

export type ClinicInfoParams = {
  clinic: ClinicFilial
  /** false hides the booking button */
  showButton?: boolean
  showChooseClinicButton?: boolean
}

export type ClinicsMapParams = {clinics: ClinicFilial[]; defaultClinic?: ClinicFilial}

// The medical card

export type MedCardParams = {activeRecordTypeId?: number}
export type RecordInfoParams = {recordId: number; clinicId?: number; doctorId?: number}

export type AttachmentViewParams = {
  /** carries the session's token: never to be logged */
  fileUrl: string
  fileName: string
  /** begins with a dot */
  fileExtension: string
  headerRight?: () => ReactNode
}

export type DirectionInfoParams = {id: Direction['id']}
export type DirectionNewVisitParams = {id: Direction['id']}

export type AssignmentDetailsParams = {
  patientDirectionId: number
  clinicId?: number
  title?: string
}

export type IntakesMarkFormParams = {
  /** a planned intake, or the time and the meal of several */
  drugIntake?: DrugIntake
  dateTime?: string
  foodLink?: string
}

// Home and notifications

export type FastDecisionParams = {kind: FastDecisionKind; onPressButton?: () => void}
export type PromoActionParams = {
  promoAction: Pick<PromoActionItem, 'id'> & Partial<PromoActionItem>
}
export type NotificationParams = Pick<NotificationItem, 'id'> & Partial<NotificationItem>
export type PushDetailsParams = {notification: PushMessage}

// Telemedicine, camera and gallery

export type TelemedParams = {
  /** the chat user whose chat opens over the tab */
  openChatId?: number
}

/** A video has no size. */
export type CapturedMedia = {uri: string; width?: number; height?: number}

export type TakePhotoOrVideoParams = {
  onConfirmPhoto: (media: CapturedMedia) => void
  popOnConfirm?: boolean
}

export type SelectMediaParams = {
  assetType?: 'photo' | 'video'
  popOnSelect?: boolean
  onSelectMedia: (media: Required<CapturedMedia>) => void
}

// The profile

/** "parent" is the account holder */
export type EditProfileParams = {mmkId?: string}
export type AvatarPreviewParams = {asset: {uri: string}; onConfirmPreview: () => void}
export type ChangeEmailParams =
  | {type: 'email'; newEmail: string; newPhone?: undefined}
  | {type: 'phone'; newPhone: string; newEmail?: undefined}
export type PinAndTouchIdParams = {title?: string}

export type Scenes = {
  LoginReg: undefined
  SignInWithEmail: SignInWithEmailParams | undefined
  SignInEsia: WithBooking | undefined
  SignUpWithEmail: WithBooking | undefined
  ConfirmLogin: ConfirmLoginParams
  Agreement: AgreementParams
  ResetPassword: ResetPasswordParams | undefined
  ChangePassword: ChangePasswordParams | undefined
  CheckPin: PinFlowParams
  CreatePin: PinFlowParams
  AuthWithQrCode: undefined

  SuccessScreen: SuccessScreenParams
  StatusScreen: StatusScreenParams
  NetworkRequestErrorScreen: NetworkRequestErrorScreenParams | undefined

  NewVisitMenu: undefined
  Specs: SpecsParams | undefined
  VisitKinds: VisitKindsParams | undefined
  Doctors: DoctorsScreenParams | undefined
  ChooseDoctor: ChooseDoctorParams | undefined
  ConfirmVisit: ConfirmVisitProps
  VisitSuccess: VisitSuccessParams
  VisitsList: undefined
  VisitInfo: VisitInfoParams
  VisitCancelled: undefined
  CallDoctorHome: undefined
  CallDoctorHomeSuccess: CallDoctorHomeSuccessParams
  Questionnaire: QuestionnaireParams
  LeaveReview: undefined
  Invoices: InvoicesParams | undefined
  PaymentWeb: PaymentWebParams
  PostPayment: PostPaymentParams | undefined

  Doctor: DoctorScreenParams
  DoctorReviews: DoctorReviewsParams
  DoctorReviewAdd: DoctorReviewAddParams
  Favorite: undefined
  Clinics: ClinicsParams | undefined
  ClinicsOnMap: undefined
  ClinicInfo: ClinicInfoParams
  ClinicsMap: ClinicsMapParams

  MedCard: MedCardParams | undefined
  RecordInfo: RecordInfoParams
  AttachmentView: AttachmentViewParams
  Directions: undefined
  DirectionInfo: DirectionInfoParams
  DirectionNewVisit: DirectionNewVisitParams
  Assignments: undefined
  AssignmentForm: undefined
  AssignmentDetails: AssignmentDetailsParams
  IntakesMarkForm: IntakesMarkFormParams

  Home: undefined
  FastDecision: FastDecisionParams
  PromoActions: undefined
  PromoAction: PromoActionParams
  PromocodeSuccess: undefined
  Notifications: undefined
  Notification: NotificationParams
  PushDetails: PushDetailsParams
  ReportError: undefined

  Telemed: TelemedParams | undefined
  TelemedNotAvailable: undefined
  TakePhotoOrVideo: TakePhotoOrVideoParams
  SelectMedia: SelectMediaParams

  ProfileHome: undefined
  Settings: undefined
  PinAndTouchId: PinAndTouchIdParams | undefined
  ProfileReferral: undefined
  AboutApp: undefined
  SignedInDevices: undefined
  NotificationSettings: undefined
  ThemeSettings: undefined
  Faq: undefined
  EditProfile: EditProfileParams | undefined
  ChangeEmail: ChangeEmailParams
  AvatarPreview: AvatarPreviewParams
}

type Tabs = {
  HomeStack: NavigatorScreenParams<Scenes> | undefined
  TelemedStack: NavigatorScreenParams<Scenes> | undefined
  MedCardStack: NavigatorScreenParams<Scenes> | undefined
  ProfileStack: NavigatorScreenParams<Scenes> | undefined
}

/**
 * Every scene that can be opened. `Pin` can't: while the PIN is owed it fills the app by itself, so
 * that nothing leads around it. To ask for the PIN, dispatch `setIsPinPassed(false)`.
 */
export type SceneParams = Scenes &
  Tabs & {
    MainTabs: NavigatorScreenParams<Tabs> | undefined
    EditProfileStack: NavigatorScreenParams<Scenes> | undefined
  }

/** A scene with its parameters; they may be left out when all of them are optional. */
export type SceneArguments = {
  [Scene in keyof SceneParams]: undefined extends SceneParams[Scene]
    ? [scene: Scene, params?: SceneParams[Scene]]
    : [scene: Scene, params: SceneParams[Scene]]
}[keyof SceneParams]

/** The scenes that can be opened by their names alone. */
export type PlainScene = {
  [Scene in keyof SceneParams]: undefined extends SceneParams[Scene] ? Scene : never
}[keyof SceneParams]
