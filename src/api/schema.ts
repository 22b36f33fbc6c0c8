/**
 * What travels between the app and the clinic server, once: records first, then `paths`, the list
 * of operations. The HTTP client and the mock server's routes are both typed by this file.
 *
 * A server may leave out any field but the identifying `id`; readers take a missing one as empty.
 */
import type {ConsultationType} from '@/config/constants'

/** "YYYYMMDD" */
export type WireDate = string
/** "YYYYMMDDHHmmss", the clinic's wall-clock time */
export type WireDateTime = string

/** The body of every failed answer. Retries and reports follow `status`, not the HTTP status. */
export type ApiErrorBody = {
  status?: number | 'PARSING_ERROR'
  originalStatus?: number
  /** "CAPTCHA_NEEDED" or "CAPTCHA_INVALID" with a 422 */
  code?: string | number
  message?: string
  data?: {message?: string}
  error?: string
  statusText?: string
}

export type StartIndexPage = {startIndex?: number; count?: number}
export type PageIndexPage = {pageIndex?: number; pageSize?: number}

/**
 * `mmkId` is the owner's card number, "parent" for the account holder. Whoever leaves it out has to say
 * so: the server then takes the request for one about the account holder, or about everybody.
 */
export type OwnerQuery = {mmkId: string | undefined; clinicId?: number}

// Server configuration

export type AppInfo = {
  requireStartPageAuth?: boolean
  /** "petClinic" turns the pet-clinic mode on */
  uiType?: string
  /** "email" or "phone" alone; anything else means both */
  authIdentifiers?: string
  showEsiaAuth?: boolean
  showQrCodeAuth?: boolean
  /** field names separated by commas */
  requiredRegistrationFields?: string
  /** years back from today, sign ignored */
  ageLimitLow?: number
  ageLimitHigh?: number

  isCaptchaEnabled?: boolean
  /** "smartcaptcha" or "recaptchav3" */
  captchaType?: string
  captchaSiteKey?: string

  /** "ios:120, android:345" */
  appVersionMin?: string
  appVersionText?: string
  linkGooglePlay?: string
  linkRuStore?: string
  linkAppStore?: string
  isReviewEnabled?: boolean

  /** "google" or "yandex" */
  mapsType?: string
  mapsAppKey?: string
  sendReqMapLimit?: boolean

  showFilterOnline?: boolean
  showFavoriteDoctors?: boolean
  showDoctorsRating?: boolean
  usePlExGrWebSpecializations?: boolean
  filterWithPlanningOnly?: boolean
  filterWithTimeSlotsOnly?: boolean
  useTimeSlotsCache?: boolean
  /** days */
  timeSlotsCacheDepth?: number
  /** "all", "withMmk", "withoutMmk" or "none" */
  visitCustomCheck?: string
  isSettingChildRepresentativeEnabled?: boolean
  showAddVisitComment?: boolean
  noVisitKindsText?: string
  noSlotsText?: string
  showVisitPrice?: boolean
  showFieldCost?: boolean

  isPaymentsEnabled?: boolean
  /** "all", "online" or "offline" */
  showPayVisitButton?: string
  showInvoices?: boolean
  doctorBeforeCallText?: string
  doctorCallText?: string

  isDirectionsEnabled?: boolean
  isPrescribedDrugsEnabled?: boolean
  showReviewVisitDoctor?: boolean
  /** Markdown */
  mmkReviewHighRaiting?: string
  mmkReviewLowRaiting?: string

  showFastButtonsOnMainPage?: boolean
  showFastReportErrorButton?: boolean
  maxBotAddress?: string
  showChatWithOperator?: boolean
  isRecommendationsEnabled?: boolean

  /** an "https://" address */
  chatServerAddress?: string
  /** minutes; -1 means no limit */
  chatMessagesAllowBeforeVisit?: number
  chatMessagesAllowAfterVisit?: number

  showLanguageSwitch?: boolean
  isFaqEnabled?: boolean
  showInsuranceDMS?: boolean
}

// Signing in

export type SessionTokens = {authToken?: string; refreshToken?: string}

export type ConfirmationCodeInfo = {
  /** "Sms", "Email", "VoiceCall" or "Telegram" */
  deliveryMethod?: string
  /** seconds */
  nextCodeDelay?: number
}

export type LoginBody = {login: string; password: string; signSource: string}
export type LoginResult = SessionTokens & {
  isPasswordExpired?: boolean
  isTwoFactorAuth?: boolean
  confirmationCodeInfo?: ConfirmationCodeInfo
}
export type ConfirmLoginBody = {code: string; signSource: string}

export type Gender = 'M' | 'F'

export type RegisterNewUserBody = {
  /** one of the two */
  email?: string
  /** "+" and digits */
  phone?: string
  password: string
  lastName?: string
  firstName?: string
  middleName?: string
  gender?: Gender
  birthDate?: WireDate
  agreementList: AgreementType['agreementId'][]
}
export type ConfirmNewAccountBody = {
  login: string
  password: string
  confirmationCode: string
  signSource: string
}
export type RequestNewAccountCodeBody = {login: string; password: string}
export type DemoAccountResult = {NEW_DEMO_USER?: {USER_NAME?: string; PASSWORD?: string}}

export type PasswordChangeBody = {login: string; confirmationCode: string; newPassword: string}

export type AgreementType = {
  agreementId: number
  /** 0 or absent: the server has no text for it */
  agreementType?: number
  sortOrder?: number
  isRequired?: boolean
  prefix?: string
  description?: string
  suffix?: string
  url?: string
}

export type EsiaAuthLink = {link?: string}
export type EsiaAuthCodeBody = {code: string}

export type ParsedUserAgent = {
  device?: {vendor?: string; model?: string}
  os?: {name?: string; version?: string}
  browser?: {name?: string; version?: string; major?: string}
}

export type TemporaryKeyStatus = 'waiting' | 'error' | 'success'
export type TemporaryKeyInfo = {
  status?: TemporaryKeyStatus
  key?: string
  data?: {ip?: string; userAgent?: ParsedUserAgent}
}
export type TemporaryKeyConfirmBody = {key: string; confirm: true}

export type AppInstanceIdBody = {appInstanceId: string}

export type AuthSession = {jti: string; userAgent?: ParsedUserAgent | null}
export type DeleteSessionBody = {jti: string}

// The user and the medical cards

export type MmkListEntry = {ppid?: string | number; brandId?: number; clinicIds?: number[]}

export type UserInfo = {
  lastName?: string
  firstName?: string
  middleName?: string
  gender?: Gender
  birthDate?: WireDateTime
  phone?: string
  email?: string
  dmsName?: string
  dmsNumber?: string
  dmsEndDate?: WireDateTime
  photoUrl?: string
  /** base64 PNG, only when `withPhoto` was asked for */
  photo?: string
  mmkList?: MmkListEntry[]
  canDeleteAccount?: boolean
}

/** The changed fields; a cleared text is sent as "". */
export type UserInfoPatch = OwnerQuery &
  Partial<
    Pick<
      UserInfo,
      | 'lastName'
      | 'firstName'
      | 'middleName'
      | 'gender'
      | 'dmsName'
      | 'dmsNumber'
      | 'phone'
      | 'email'
    >
  > & {birthDate?: WireDate | null; dmsEndDate?: WireDate | null}
export type UserInfoPatchResult = {
  requiresEmailConfirmation?: boolean
  requiresPhoneConfirmation?: boolean
  emailConfirmationCodeInfo?: ConfirmationCodeInfo
  phoneConfirmationCodeInfo?: ConfirmationCodeInfo
}
export type ConfirmNewContactBody = {code: string}

/** One row for each card and clinic. */
export type LinkedMmk = {number: string; name?: string; clinicId?: number | string}
export type DefaultMmkId = {defaultMmkId?: string}
export type DefaultMmkIdBody = {mmkId: string; clinicId: number}

export type BrandInfo = {name?: string}

export type NotificationSettingItem = {
  /** "External", "Invoice", "Mmk", "OnlineConsultation", "Visit" */
  recordType: string
  /** "Email", "FirebasePush", "Sms" */
  notificationType: string
  enabled?: boolean | null
}
export type NotificationSettingsBody = {
  mmkId: string | undefined
  settings: NotificationSettingItem[]
}

// Doctors and clinics

export type DoctorInfo = {
  /** 0 marks a cabinet or a service without a doctor, named by `plSubjName` */
  id: number
  clinicId?: number
  plSubjId?: number
  plParamsId?: number
  plSubjName?: string
  firstName?: string
  lastName?: string
  middleName?: string
  specializationId?: number
  specializationInfo?: string
  photoUrl?: string
  rating?: number
  /** "Any", "Child" or "Adult"; anything else counts as "Any" */
  ageGroup?: string
  degree?: string
  workExperience?: number
  description?: string
  experience?: string
  education?: string
  category?: string
  conferences?: string
  graduate?: string
  hobbies?: string
  position?: string
  professionalSkillImprovement?: string
  publication?: string
  seminarParticipation?: string
  traineeship?: string
}

export type VisitKind = {
  id: number
  name?: string
  webName?: string
  isDefaultWeb?: boolean
  isDefault?: boolean
  isOnline?: boolean
  /** roubles */
  price?: number
  /** minutes */
  duration?: number
  description?: string
  beforeExamDescription?: string
  specializationId?: number
  specializationName?: string
  filialInfo?: {id?: number; name?: string}
}
export type VisitKindsQuery = {clinicId?: number; specializationName?: string}
export type PlExamPage = {count?: number; plExamInfo?: VisitKind[]}

export type ClinicDoctorReview = {isFavorite?: boolean}
export type ClinicDoctor = {
  doctor: DoctorInfo
  visitKinds?: VisitKind[]
  review?: ClinicDoctorReview
  plExGrWebSpecializations?: {specializationId?: number; specializationName?: string}[]
}
export type ClinicDoctorsQuery = StartIndexPage & {
  doctorId?: number
  clinicId?: number
  specializationId?: number
  visitKindId?: number
  mmkId?: string
  searchValue?: string
  favoriteOnly?: boolean
  recordType?: 'Doctor' | 'All'
  withVisitKinds?: boolean
  withTimeSlotsOnly?: boolean
  withPlanningOnly?: boolean
  timeSlotsDate?: WireDate
  timeSlotsConsultationType?: ConsultationType
  cachedTimeSlots?: boolean
  sortOrder?: 'withSlotsFirst' | 'natural'
}
export type ToggleFavoriteDoctorRequest = {clinicId?: number; doctorId: number}

export type DoctorSpecialization = {
  id: number
  name?: string
  shortDescription?: string
  imageUrl?: string
}
export type DoctorSpecializationsQuery = StartIndexPage & {
  /** 0 for all clinics */
  clinicId?: number
  searchValue?: string
  sortOrder?: 'natural' | 'preset'
  withOnlineSlots?: boolean
}

export type DoctorReview = {id: number; rating?: number; date?: string; text?: string}
export type RatingDistributionEntry = {rating: number; count: number}
export type DoctorReviewsPage = {
  reviews?: DoctorReview[]
  rating?: number | null
  distribution?: RatingDistributionEntry[]
}
export type DoctorReviewsQuery = StartIndexPage & {doctorId: number; clinicId?: number}
export type DoctorReviewRequest = {
  doctorId: number
  clinicId?: number
  rating: number
  text: string
}

export type ClinicFilial = {
  /** the `clinicId` of all other records */
  id: number
  title?: string
  address?: string
  /** "55.7558, 37.6173" */
  coordinates?: string
  phone?: string
  workTime?: string
  nearbyTransportHubs?: string
  description?: string
  imageCount?: number
  logo?: string
  background?: string
}

// Booking and visits

export type DoctorFreeDatesQuery = {
  clinicId?: number
  doctorId?: number
  specializationId?: number
  visitKindId?: number
  consultationType?: ConsultationType
  dateFrom: WireDate
  dateTo: WireDate
  cached: true
}
export type DoctorTimeSlotsQuery = {
  doctorId?: number
  clinicId?: number
  plSubjId?: number
  visitKindId?: number
  cached: true
  date: WireDate
}

export type VisitCustomCheckRequest = {
  clinicId?: number
  plSubjId?: number
  plExamId?: number
  /** the chosen slot */
  param4?: WireDateTime
  mmkId: string | undefined
  /** insurance policy: number and end date */
  param1?: string
  param2?: string
  /** full name */
  param3?: string
  /** birth date */
  param5?: string
  param6?: Gender
}
/** `status`: 0 nothing, 1 notice, 2 read and accept, 3 forbidden */
export type VisitCustomCheckResult = {status?: number; msgText?: string}

export type AddVisitRequest = {
  plSubjId?: number
  clinicId?: number
  visitDate: WireDateTime
  visitKindId?: number
  patientDirectionId?: number
  comment: string
  contactPhone?: string
  mmkId: string | undefined
}
export type GuestVisitRequest = {
  plSubjId?: number
  clinicId?: number
  /** the chosen day at midnight */
  visitDate: WireDateTime
  lastName: string
  firstName: string
  middleName: string
  phone: string
}

export type VisitChatInfo = {
  doctorUserId?: number
  conferenceId?: string | number
  /** 0 lets the "consultation has started" banner show, 1 hides it for good */
  conferenceStatus?: number
}

export type Visit = {
  /** sent as `planningId`, `visitId` and `specificRecordId` */
  id: number
  clinicId?: number
  doctor?: DoctorInfo
  doctorSpecialization?: string
  specialization?: {specializationName?: string}
  description?: string
  startDateTime?: WireDateTime
  endDateTime?: WireDateTime
  /** ISO 8601 */
  startDateTimeUTCZ?: string
  endDateTimeUTCZ?: string
  isCancelled?: boolean
  isPaid?: boolean
  price?: number
  canAcceptICameMessage?: boolean
  chatInfo?: VisitChatInfo
  isOnlineConsultation?: boolean
  plExamId?: number
  cabinet?: string
  exam?: {beforeExamDescription?: string}
}
export type VisitListQuery = StartIndexPage &
  OwnerQuery & {
    futureVisits?: boolean
    includeCancelled?: boolean
    filterString?: string
    specificRecordId?: number
    /** "Doctor" leaves the cabinets out */
    type?: string
  }
export type CancelVisitRequest = OwnerQuery & {planningId: number}
export type ICameNotificationRequest = {
  visitId: number
  clinicId?: number
  flagValue: true
  comment: string
}

export type DoctorCallRequest = {
  ageGroup: 'Adult' | 'Child'
  lastName: string
  firstName: string
  middleName?: string
  phoneNumber: string
  gender: Gender
  /** "" when none is given */
  birthDate: WireDate
  insurance: {dmsName?: string; dmsNumber?: string; dmsEndDate?: WireDate}
  address: string
  reason: string
  comment?: string
  specialMarks: string[]
}

// Invoices and payments

export type PaymentStatus = 'All' | 'Paid' | 'Unpaid' | 'CanBePaid'
export type InvoiceSummary = {
  id: number
  clinicId?: number
  number?: string
  date?: string
  sum?: number
  isPaid?: boolean
  canBePaid?: boolean
}
export type InvoiceListQuery = PageIndexPage & OwnerQuery & {paymentStatus?: PaymentStatus}

export type InvoiceService = {
  billDetPayId: number
  servInfo?: string
  price?: number
  count?: number
  servCancelled?: boolean
}
export type InvoiceDetails = Omit<InvoiceSummary, 'id' | 'clinicId'> & {
  /** why an unpaid invoice can't be paid in the app */
  paymentStatusInfo?: string
  servs?: InvoiceService[]
}

export type CreateInvoiceByVisitRequest = OwnerQuery & {planningId: number; paymentMode: string}
export type CreatedInvoice = {invoiceId?: number; priceToPay?: number}
export type CreateInvoiceByVisitResult = {
  /** 0 failed, 3 ready, anything else still running */
  status?: number
  failureReason?: string
  invoices?: CreatedInvoice[]
}

export type InvoiceBlockBody = OwnerQuery & {
  fmInvoiceId: number
  /** seconds */
  blockingDuration: number
}
export type InvoiceBlock = {blockKey?: string}
export type InvoiceUnblockBody = OwnerQuery & {fmInvoiceId: number; blockKey: string}
export type InvoicePayInfo = {payLink?: string}

// The medical card

export type MmkRecordType = {id?: number; name?: string}

export type MmkHeader = {
  id: number
  clinicId?: number
  dateTime?: string
  doctor?: DoctorInfo
  recordType?: {name?: string}
  /** shown in preference to the record type's name */
  webName?: string
  specializationName?: string
  /** the patient's own mark; not 0 once reviewed */
  rating?: number
}
export type MmkHeadersQuery = StartIndexPage &
  OwnerQuery & {
    /** 0 for all */
    recordTypeIdFilter?: number
    filterString?: string
    sortOrder?: 'desc' | 'asc'
    specificRecordId?: number
  }

export type MmkFile = {
  id: number
  name?: string
  /** begins with a dot */
  extension?: string
  createUTC?: string
  fileExists?: boolean
}
export type MmkRecordData = {files?: MmkFile[]}
export type MmkRecordDataQuery = OwnerQuery & {id: number; letterFilter: 1; doctorId?: number}
export type MmkReviewBody = OwnerQuery & {motconsuId: number; rating: number; text: string}

export type DirectionPlSubj = {plSubjId?: number; plSubjName?: string; doctor?: DoctorInfo}
export type DirectionPlSubjClinic = {
  /** 0 or absent: any branch */
  clinicId?: number
  plSubj?: DirectionPlSubj[]
}
/** Without a `planningId` the answer is still open: nothing has been booked for it. */
export type DirectionAnswer = {planningId?: number | null}
export type Direction = {
  id: number
  clinicId?: number
  visitKindId?: number | null
  visitKindName?: string
  doctorName?: string
  beginDate?: WireDateTime
  endDate?: WireDateTime
  isOnline?: boolean
  plSubjClinic?: DirectionPlSubjClinic[]
  dirAnswList?: DirectionAnswer[]
}
export type MmkDirectionsQuery = {
  mmkId: string | undefined
  /** true shows the answered ones too */
  filterAnswered?: boolean
  allAccess?: boolean
  specificRecordId?: number
}

/** `state` is one of ASSIGNMENTS_INTAKE_STATES, `foodLink` one of ASSIGNMENTS_INTAKE_FOOD_LINKS. */
export type Intake = {id: number; dose?: string | number; state?: string; foodLink?: string}
type PrescribingDoctor = Pick<DoctorInfo, 'lastName' | 'firstName' | 'middleName'>

export type SlotIntake = Intake & {
  drugName?: string
  drugUnitOfMeasure?: string
  /** absent when the patient made the entry */
  doctor?: PrescribingDoctor
}
export type IntakeSlot = {date: WireDateTime; intakes?: SlotIntake[]}
export type PrescriptionsByDateQuery = OwnerQuery & {
  allClinics: true
  /** a day at midnight, or the time of one slot */
  date: WireDateTime
  directionId?: number
}

export type DrugIntake = Intake & {dateTime?: WireDateTime}
export type MmkPrescribedDrug = {
  patientDirectionId: number
  clinicId?: number
  drugFullName?: string
  drugTakingMethod?: string
  drugReleaseForm?: string
  doctor?: PrescribingDoctor
  allDaysCount?: number
  leftDaysCount?: number
  drugIntakes?: DrugIntake[]
}
export type PrescribedDrugStateBody = OwnerQuery & {drugIntakeId: number; state: string}
export type DrugPrescriptions = {prescriptions?: {drug?: {drugId?: number; drugName?: string}}[]}

// Notifications, stories, promotions and other texts

export type NotificationReadState = 'All' | 'Unread'
export type NotificationItem = {
  id: number
  type?: string
  subject?: string
  body?: string
  isRead?: boolean
  dateTime?: WireDateTime
  /** the visit, medical record or invoice it is about */
  recordId?: number
  clinicId?: number
  doctorId?: number
  params?: {doctorUserId?: number; lastSenderChatId?: number | string}
}
export type NotificationListBody = StartIndexPage & {
  mmkId: string | undefined
  readState: NotificationReadState
  /** empty or absent for all */
  typeFilter?: string[]
  searchValue?: string
}
export type NotificationCountBody = OwnerQuery & {readState: 'Unread'}
export type NotificationStateBody = {notificationId: number; isRead: true}
export type NotificationReadAllBody = {mmkId: string}

export type StoryMediaInfo = {
  /** MIME type */
  contentType?: string
  /** seconds */
  duration?: number
}
export type StoryItem = {
  storyId: number
  sortOrder?: number
  media?: StoryMediaInfo[]
  /** base64 image data */
  previewImage?: string
  isOpened?: boolean
  isLiked?: boolean
  autoShow?: boolean
  url?: string
}
export type StoryState = 'opened' | 'viewed' | 'clicked' | 'liked'
export type StoryStateBody = {storyId: number; state: StoryState}

export type PromoActionItem = {
  id: number
  imageUrl?: string
  /** the title */
  description?: string
  text?: string
  url?: string
  endDate?: WireDate
}

export type FaqItem = {
  zevudevIzuFaqId?: number
  question?: string
  /** Markdown */
  answer?: string
  questionGroup?: string | null
}

export type OperatorChatInfo = {groupId?: number}
export type NaumenChatToken = {token?: string}

export type AppReviewBody = {
  rating: number
  email: string
  reviewText: string
  answerRequired: boolean
}
export type ErrorReportBody = {errorText: string; platform: 'android'}

// Operations

type Json<Data> = {content: {'application/json': Data}}
type Answer<Data> = {responses: {200: Json<Data>; default: Json<ApiErrorBody>}}

/** A read with its query parameters. */
type Read<Data, Query = never> = Answer<Data> & {
  parameters: Partial<Query> extends Query ? {query?: Query} : {query: Query}
  requestBody?: never
}
/** A write with its JSON body; most answers are not read. */
type Write<Body, Data = unknown> = Answer<Data> & {
  parameters: {query?: never}
  requestBody: Json<Body>
}
/** A write without a body. */
type Call = Answer<unknown> & {parameters: {query?: never}; requestBody?: never}
/** A file sent as a multipart form. */
type Upload = Answer<unknown> & {
  parameters: {query?: never}
  requestBody: {content: {'multipart/form-data': FormData}}
}

export type paths = {
  '/appInfo': {get: Read<AppInfo>}
  '/agreementTypes': {get: Read<AgreementType[], {platform: 'android'}>}
  '/agreementText': {get: Read<{text?: string}, {agreementType: number; platform: 'android'}>}

  '/auth/login': {post: Write<LoginBody, LoginResult>}
  '/auth/confirmLogin': {post: Write<ConfirmLoginBody, SessionTokens>}
  '/auth/registerNewUser': {post: Write<RegisterNewUserBody, ConfirmationCodeInfo>}
  '/auth/confirmNewAccount': {post: Write<ConfirmNewAccountBody>}
  '/auth/requestNewAccountConfirmationCode': {post: Write<RequestNewAccountCodeBody>}
  '/auth/initPasswordChanging': {post: Write<{login: string}, ConfirmationCodeInfo>}
  '/auth/checkPasswordChangingConfirmationCode': {
    post: Write<Omit<PasswordChangeBody, 'newPassword'>>
  }
  '/auth/changePassword': {post: Write<PasswordChangeBody>}
  '/auth/logout': {post: Call}
  '/auth/esiaAuthLink': {get: Read<EsiaAuthLink>}
  '/auth/esiaAuthCode': {post: Write<EsiaAuthCodeBody, SessionTokens>}
  '/auth/temporaryKey': {
    get: Read<TemporaryKeyInfo, {key: string; isIssuer: true}>
    put: Write<TemporaryKeyConfirmBody, {status?: TemporaryKeyStatus}>
  }
  '/auth/setAppInstanceId': {post: Write<AppInstanceIdBody>}
  '/auth/sessions': {get: Read<AuthSession[]>}
  '/auth/session': {delete: Write<DeleteSessionBody>}
  '/auth/userAccount': {delete: Call}

  '/user/info': {
    /** without any query about the account holder */
    get: Answer<UserInfo> & {
      parameters: {query?: OwnerQuery & {withPhoto?: boolean}}
      requestBody?: never
    }
    patch: Write<UserInfoPatch, UserInfoPatchResult>
  }
  '/user/photo': {post: Upload; delete: Write<OwnerQuery>}
  '/user/confirmNewEmail': {post: Write<ConfirmNewContactBody>}
  '/user/confirmNewPhone': {post: Write<ConfirmNewContactBody>}
  '/user/defaultMmkId': {get: Read<DefaultMmkId>; post: Write<DefaultMmkIdBody>}
  '/user/notificationSettings': {
    get: Read<NotificationSettingItem[], {mmkId: string | undefined}>
    post: Write<NotificationSettingsBody>
  }

  '/clinic/doctors': {get: Read<ClinicDoctor[], ClinicDoctorsQuery>}
  '/clinic/doctorSpecializations': {get: Read<DoctorSpecialization[], DoctorSpecializationsQuery>}
  '/clinic/doctorReviews': {get: Read<DoctorReviewsPage, DoctorReviewsQuery>}
  '/clinic/doctorReview': {post: Write<DoctorReviewRequest, string>}
  '/clinic/toggleFavoriteDoctor': {post: Write<ToggleFavoriteDoctorRequest>}
  '/clinic/filials': {get: Read<ClinicFilial[], {clinicId?: number}>}
  '/clinic/promoActions': {get: Read<PromoActionItem[], {id?: number}>}
  '/clinic/brandInfo': {get: Read<BrandInfo, {brandId: number}>}
  '/clinic/doctorCall': {post: Write<DoctorCallRequest>}
  '/mapAllowCheck': {get: Read<boolean>}

  '/planning/doctorFreeDates': {get: Read<WireDate[], DoctorFreeDatesQuery>}
  '/planning/doctorsTimeSlots': {get: Read<WireDateTime[], DoctorTimeSlotsQuery>}
  '/planning/visitKinds': {get: Read<VisitKind[], VisitKindsQuery>}
  '/planning/plExam': {
    get: Read<PlExamPage, {clinicId?: number; page?: number; plExamId?: number}>
  }

  '/visit/list': {get: Read<Visit[], VisitListQuery>}
  '/visit/customCheck': {post: Write<VisitCustomCheckRequest, VisitCustomCheckResult>}
  /** answers the new visit's id */
  '/visit/add': {post: Write<AddVisitRequest, number>}
  '/visit/sendRequestEmailToClinic': {post: Write<GuestVisitRequest>}
  '/visit/cancel': {post: Write<CancelVisitRequest>}
  '/visit/sendICameNotification': {post: Write<ICameNotificationRequest>}
  '/visit/chatInfo': {get: Read<VisitChatInfo, {visitId: number; clinicId?: number}>}

  '/invoice/list': {get: Read<InvoiceSummary[], InvoiceListQuery>}
  '/invoice/byId': {get: Read<InvoiceDetails, OwnerQuery & {invoiceId: string}>}
  /** roubles */
  '/invoice/debt': {get: Read<number, OwnerQuery>}
  '/invoice/payInfo': {
    get: Read<InvoicePayInfo, OwnerQuery & {invoiceId: string; blockKey?: string}>
  }
  '/invoice/createByVisit': {post: Write<CreateInvoiceByVisitRequest, CreateInvoiceByVisitResult>}
  '/invoice/block': {post: Write<InvoiceBlockBody, InvoiceBlock>}
  '/invoice/unblock': {post: Write<InvoiceUnblockBody>}

  '/mmk/linkedList': {get: Read<LinkedMmk[]>}
  '/mmk/recordTypes': {get: Read<MmkRecordType[]>}
  '/mmk/headers': {get: Read<MmkHeader[], MmkHeadersQuery>}
  '/mmk/recordData': {get: Read<MmkRecordData, MmkRecordDataQuery>}
  '/mmk/review': {post: Write<MmkReviewBody>}
  '/mmk/directions': {get: Read<Direction[], MmkDirectionsQuery>}
  '/mmk/prescriptionsByDate': {get: Read<IntakeSlot[], PrescriptionsByDateQuery>}
  '/mmk/prescribedDrugs': {
    get: Read<MmkPrescribedDrug[], OwnerQuery & {patientDirectionId?: number}>
  }
  '/mmk/prescribedDrugState': {post: Write<PrescribedDrugStateBody>}
  '/drug/prescriptions': {get: Read<DrugPrescriptions, OwnerQuery & {recordStatus: 'Active'}>}

  '/notification/list': {post: Write<NotificationListBody, NotificationItem[]>}
  /** how many are unread */
  '/notification/count': {post: Write<NotificationCountBody, number>}
  '/notification/state': {post: Write<NotificationStateBody>}
  '/notification/readAll': {post: Write<NotificationReadAllBody>}

  '/story/list': {get: Read<{stories?: StoryItem[]}>}
  '/story/state': {post: Write<StoryStateBody>}
  '/faq': {get: Read<FaqItem[]>}
  '/chat/operatorInfo': {get: Read<OperatorChatInfo, OwnerQuery>}
  '/naumenApi/chatToken': {get: Read<NaumenChatToken>}
  '/review': {post: Write<AppReviewBody>}
  '/error': {post: Write<ErrorReportBody>}
}
