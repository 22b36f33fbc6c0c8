/*
 * Maps scene names to what a stack needs to show them: a function that gives the screen, and
 * optionally a title, a header style and navigation options. The scenes are split into tables by
 * where they are registered, and ALL_SCENES spreads those tables into one for lookup by name.
 * Titles and options may be computed from the parameters a scene is opened with, and the types tie
 * each such function to the parameters of its own scene. Tables marked `satisfies` are checked but
 * keep their exact keys, while those annotated with Entries must hold the full set of names. In
 * ALL_SCENES a later table wins over an earlier one; the one name that comes twice, ReportError,
 * has the same entry in both.
 */
import type {StackNavigationOptions} from '@react-navigation/stack'
import type {ComponentType} from 'react'
import {HideKeyboardButton} from '@/components'
import brandConfig from '@/config/brandConfig'
import {appColors} from '@/config/colors'
import type {Translate, TranslationKey} from '@/i18n'
import type {SceneOfTab, SceneParams, Scenes} from '@/scenes'
import {
  AgreementScreen,
  AuthWithQrCodeScreen,
  ChangePasswordScreen,
  CheckPinScreen,
  ConfirmLoginScreen,
  CreatePinScreen,
  LoginReg,
  ResetPasswordScreen,
  SignInEsiaScreen,
  SignInWithEmailScreen,
  SignUpWithEmailScreen,
} from '@/screens/auth'
import {
  ChooseDoctorScreen,
  ConfirmVisitScreen,
  DoctorsScreen,
  NewVisitMenuScreen,
  VisitCancelledScreen,
  VisitKindsScreen,
  VisitSuccessScreen,
} from '@/screens/booking'
import {ClinicMapScreen, ClinicScreen, ClinicsOnMapScreen, ClinicsScreen} from '@/screens/clinics'
import {NetworkRequestErrorScreen, StatusScreen, SuccessScreen} from '@/screens/common'
import {
  DoctorReviewAddScreen,
  DoctorReviewsScreen,
  DoctorScreen,
  FavoriteDoctorsScreen,
  SpecsScreen,
} from '@/screens/doctors'
import {FastDecisionScreen, HomeScreen} from '@/screens/home'
import {InvoicesScreen, PaymentWebScreen, PostPaymentScreen} from '@/screens/invoices'
import {
  AssignmentDetailsScreen,
  AssignmentFormScreen,
  AssignmentsScreen,
  AttachmentViewScreen,
  DirectionInfoScreen,
  DirectionNewVisit,
  DirectionsScreen,
  IntakesMarkFormScreen,
  MedCard,
  RecordInfoScreen,
} from '@/screens/medcard'
import {SelectMediaScene, TakePhotoOrVideoScene} from '@/screens/media'
import {NotificationScreen, NotificationsScreen, PushDetailsScreen} from '@/screens/notifications'
import {
  AboutAppScreen,
  AvatarPreviewScreen,
  ChangeEmailScreen,
  EditProfileScreen,
  FaqScreen,
  NotificationSettingsScreen,
  PinAndTouchIdScreen,
  ProfileReferralScreen,
  ProfileScreen,
  SettingsScreen,
  SignedInDevicesScreen,
  ThemeSettingsScreen,
} from '@/screens/profile'
import {
  PromoActionDetailScreen,
  PromoActionListScreen,
  PromocodeSuccessScreen,
} from '@/screens/promotions'
import {
  CallDoctorHomeScreen,
  CallDoctorHomeSuccessScreen,
  LeaveReviewScreen,
  QuestionnaireScreen,
  ReportErrorScreen,
} from '@/screens/requests'
import {TelemedNotAvailable, TelemedScene} from '@/screens/telemed'
import {VisitInfoScreen, VisitsListScreen} from '@/screens/visits'

/**
 * Only the screen is required, as SelectMedia shows. A scene without a title here gets whatever
 * the stack falls back to.
 */
export interface SceneEntry<Params> {
  /** Loaded when the scene is first opened. */
  screen: () => ComponentType
  /** The key of a text, or what the scene's parameters say. */
  title?: TranslationKey | ((params: Params, t: Translate) => string | undefined)
  /**
   * "none": the screen has its own. "plain": without a border. "floating": over the content.
   * "large": a tab's name in large letters. "floatingLarge": both.
   */
  header?: 'none' | 'plain' | 'floating' | 'large' | 'floatingLarge'
  /**
   * The function form gets the parameters but no translate function, so translated text belongs in
   * the title. A function without arguments, such as withKeyboardButton, fits here too.
   */
  options?: StackNavigationOptions | ((params: Params) => StackNavigationOptions)
}

/**
 * Mapped key by key, so that each entry is checked against the parameters of its own scene and not
 * against a union of them all. A name left out of the table is a type error.
 */
type Entries<Scene extends keyof Scenes> = {[Key in Scene]: SceneEntry<SceneParams[Key]>}

/** Scenes in the order in which a stack registers them. */
export type SceneTable = Partial<Entries<keyof Scenes>>

/** The swipe back begins at the edge, so that drags across the screen reach a map or a slider. */
const swipeBackFromEdge: StackNavigationOptions = {gestureResponseDistance: 60}
/**
 * The distance is measured from the edge of the screen, so with 0 there is no strip left in which
 * the swipe could begin. Other ways back stay as they are.
 */
const noSwipeBack: StackNavigationOptions = {gestureResponseDistance: 0}

/** A function, so that the button's code is loaded with the first scene that has it. */
const withKeyboardButton = (): StackNavigationOptions => ({headerRight: HideKeyboardButton})

/**
 * Worked out once, when the module loads. The brand's key wins where it is set; `??` falls back
 * only on null or undefined, so a brand without these props gets 'Invoices.paymentWebTitle'.
 */
const paymentTitle =
  brandConfig.custom_payment_web_props?.titleTranslationKey ?? 'Invoices.paymentWebTitle'

/** In every stack, that of the sign-in included. */
export const DEFAULT_SCENES = {
  SuccessScreen: {
    // The arrow function puts off reading the import until somebody asks for the screen. Naming
    // the component directly would read it while the table is being built, and so pull in its code
    // at once.
    screen: () => SuccessScreen,
    // Destructuring throws on undefined, so this scene must be opened with parameters. The same
    // holds for the other entries that take `{title}` or the like apart.
    title: ({title}) => title,
    // Only an explicit false hides the header: `{}` gives true, and so does `{headerShown:
    // undefined}`.
    options: ({headerShown}) => ({headerShown: headerShown !== false}),
  },
  NetworkRequestErrorScreen: {
    screen: () => NetworkRequestErrorScreen,
    // This scene may be opened without parameters; the title is then undefined instead of an
    // error.
    title: params => params?.title,
    header: 'plain',
  },
  ChangePassword: {screen: () => ChangePasswordScreen, title: 'ChangePassword.routeName'},
} satisfies SceneTable

/**
 * `satisfies` leaves the type with exactly these names, all present. An annotation as SceneTable
 * would turn it into a table of every scene, each possibly undefined.
 */
export const AUTH_SCENES = {
  SignInWithEmail: {
    // withKeyboardButton is handed over and not called, since a call here would read
    // HideKeyboardButton while the table is built.
    screen: () => SignInWithEmailScreen,
    title: 'SignInWithEmail.routeName',
    options: withKeyboardButton,
  },
  SignInEsia: {screen: () => SignInEsiaScreen, title: 'SignInEsia.title'},
  SignUpWithEmail: {
    screen: () => SignUpWithEmailScreen,
    title: 'SignUpWithEmail.routeName',
    options: withKeyboardButton,
  },
  ConfirmLogin: {screen: () => ConfirmLoginScreen, title: 'ConfirmLogin.routeName'},
  Agreement: {screen: () => AgreementScreen, title: 'userAgreement'},
  ResetPassword: {
    screen: () => ResetPasswordScreen,
    title: 'ResetPassword.routeName',
    options: withKeyboardButton,
  },
} satisfies SceneTable

/** Only where a sign-in is demanded at start. */
export const GUEST_SCENES = {
  LoginReg: {screen: () => LoginReg, header: 'none', options: {animation: 'none'}},
} satisfies SceneTable

/** In every tab, so that going back from them stays in the tab. */
export const COMMON_SCENES = {
  Clinics: {screen: () => ClinicsScreen, title: 'selectClinic', options: swipeBackFromEdge},
  ClinicsOnMap: {screen: () => ClinicsOnMapScreen, title: 'selectClinic', options: noSwipeBack},
  VisitInfo: {screen: () => VisitInfoScreen, title: 'eventInformation'},
  RecordInfo: {screen: () => RecordInfoScreen, title: 'eventInformation'},
  VisitsList: {screen: () => VisitsListScreen, title: 'appointments'},
  Directions: {screen: () => DirectionsScreen, title: 'Directions.routeName'},
  DirectionInfo: {screen: () => DirectionInfoScreen, title: 'DirectionInfo.routeName'},
  DirectionNewVisit: {screen: () => DirectionNewVisit, title: 'DirectionInfo.routeName'},
  Assignments: {
    screen: () => AssignmentsScreen,
    title: 'Assignments.routeName',
    options: noSwipeBack,
  },
  AssignmentForm: {screen: () => AssignmentFormScreen, title: 'AssignmentForm.routeName'},
  AssignmentDetails: {
    screen: () => AssignmentDetailsScreen,
    // `||` and not `??`, so an empty title counts as missing too: `{title: ''}` shows the text of
    // 'AssignmentDetails.routeName'.
    title: ({title}, t) => title || t('AssignmentDetails.routeName'),
  },
  IntakesMarkForm: {screen: () => IntakesMarkFormScreen, title: 'IntakesMarkForm.routeName'},
  Doctor: {screen: () => DoctorScreen, header: 'none'},
  DoctorReviews: {screen: () => DoctorReviewsScreen, title: 'DoctorReviews.title'},
  DoctorReviewAdd: {screen: () => DoctorReviewAddScreen, title: 'DoctorReviewAdd.title'},
  ClinicInfo: {screen: () => ClinicScreen, header: 'none'},
  Notifications: {screen: () => NotificationsScreen, title: 'Notifications.routeName'},
  Notification: {screen: () => NotificationScreen, title: ({subject}) => subject},
  PromoActions: {screen: () => PromoActionListScreen, title: 'allPromotions'},
  PromoAction: {screen: () => PromoActionDetailScreen, title: 'promotion'},
  Specs: {screen: () => SpecsScreen, title: 'Specs.routeName'},
  VisitKinds: {screen: () => VisitKindsScreen, title: 'VisitKinds.routeName'},
  PromocodeSuccess: {screen: () => PromocodeSuccessScreen, header: 'none'},
  ConfirmVisit: {screen: () => ConfirmVisitScreen, title: 'form.confirmData'},
  ClinicsMap: {screen: () => ClinicMapScreen, options: swipeBackFromEdge},
  Doctors: {screen: () => DoctorsScreen, title: params => params?.title},
  ChooseDoctor: {
    screen: () => ChooseDoctorScreen,
    // One screen serves two lists. `{favoriteOnly: true}` gives the title of the favourites; no
    // parameters, or a false value, gives that of all doctors.
    title: (params, t) =>
      t(params?.favoriteOnly ? 'NewVisitMenu.choices.favorite' : 'ClinicTabs.doctors'),
  },
  AttachmentView: {screen: () => AttachmentViewScreen, options: ({headerRight}) => ({headerRight})},
  VisitSuccess: {
    // The swipe back is switched off altogether here, and there is no stack header with a back
    // button either. So neither leads back into the booking that has just been completed.
    screen: () => VisitSuccessScreen,
    header: 'none',
    options: {gestureEnabled: false},
  },
  VisitCancelled: {screen: () => VisitCancelledScreen, header: 'none'},
  Invoices: {screen: () => InvoicesScreen, title: 'Invoices.title'},
  PaymentWeb: {
    screen: () => PaymentWebScreen,
    // The parameters are ignored, because the title depends on the brand alone.
    title: (_, t) => t(paymentTitle),
    // The key is left out when no button was passed. With `{headerLeft: undefined}`, merging the
    // options would put undefined over a button that the stack sets by default.
    options: ({headerLeft}) => (headerLeft ? {headerLeft} : {}),
  },
  PostPayment: {screen: () => PostPaymentScreen, title: 'Invoices.postPaymentTitle'},
  CreatePin: {screen: () => CreatePinScreen, title: ({title}) => title},
  CheckPin: {screen: () => CheckPinScreen, title: ({title}) => title},
  Questionnaire: {screen: () => QuestionnaireScreen, title: 'Questionnaire.routeName'},
  Favorite: {screen: () => FavoriteDoctorsScreen, title: 'Favorite.routeName'},
  NewVisitMenu: {screen: () => NewVisitMenuScreen, title: 'appointment', header: 'floatingLarge'},
  CallDoctorHome: {screen: () => CallDoctorHomeScreen, title: 'CallDoctorHome.title'},
  CallDoctorHomeSuccess: {screen: () => CallDoctorHomeSuccessScreen, header: 'none'},
  StatusScreen: {screen: () => StatusScreen, title: ({title}) => title},
  LeaveReview: {screen: () => LeaveReviewScreen, header: 'floating'},
  PushDetails: {screen: () => PushDetailsScreen, title: 'PushDetails.title'},
  AuthWithQrCode: {screen: () => AuthWithQrCodeScreen, title: 'AuthWithQrCode.title'},
} satisfies SceneTable

/**
 * The annotation demands every scene that belongs to this tab and refuses names from elsewhere, so
 * a scene added to the tab's type must be added here as well.
 */
export const HOME_SCENES: Entries<SceneOfTab<'HomeStack'>> = {
  Home: {screen: () => HomeScreen, header: 'none'},
  ReportError: {screen: () => ReportErrorScreen, title: 'ReportError.routeName'},
  FastDecision: {screen: () => FastDecisionScreen, header: 'none'},
}

/**
 * Both scenes are registered in any case; the choice between them is made by whoever navigates.
 */
export const TELEMED_SCENES: Entries<SceneOfTab<'TelemedStack'>> = {
  Telemed: {screen: () => TelemedScene, title: 'Telemed.routeName', header: 'large'},
  TelemedNotAvailable: {screen: () => TelemedNotAvailable, header: 'none'},
}

/**
 * Only the tab's first scene stands here. What opens from it, such as RecordInfo or Directions, is
 * in COMMON_SCENES and so can be reached from other tabs too.
 */
export const MED_CARD_SCENES: Entries<SceneOfTab<'MedCardStack'>> = {
  MedCard: {screen: () => MedCard, title: 'medicalCard', header: 'large'},
}

/**
 * ReportError is a scene of the home tab, so its name is added to the type by hand. The entry
 * itself is taken from HOME_SCENES, which must therefore be declared earlier; a change there shows
 * in both tabs.
 */
export const PROFILE_SCENES: Entries<SceneOfTab<'ProfileStack'> | 'ReportError'> = {
  ProfileHome: {screen: () => ProfileScreen, title: 'Profile.title', header: 'plain'},
  Settings: {screen: () => SettingsScreen, title: 'Settings.title'},
  PinAndTouchId: {
    screen: () => PinAndTouchIdScreen,
    // Missing parameters, a missing title and an empty one all lead to the default text.
    title: (params, t) => params?.title || t('Settings.pinAndTouchId'),
  },
  ReportError: HOME_SCENES.ReportError,
  ProfileReferral: {screen: () => ProfileReferralScreen},
  AboutApp: {screen: () => AboutAppScreen, title: 'AboutApp.routeName'},
  SignedInDevices: {screen: () => SignedInDevicesScreen, title: 'SignedInDevices.routeName'},
  NotificationSettings: {
    screen: () => NotificationSettingsScreen,
    title: 'NotificationSettings.routeName',
  },
  ThemeSettings: {screen: () => ThemeSettingsScreen, title: 'ThemeSettings.routeName'},
  Faq: {screen: () => FaqScreen, title: 'Faq.title'},
}

export const EDIT_PROFILE_SCENES = {
  EditProfile: {
    // The header stays, but its title draws nothing. Without headerTitle, a scene that has no
    // title shows its route name by default.
    screen: () => EditProfileScreen,
    header: 'plain',
    options: {headerTitle: () => null},
  },
  ChangeEmail: {
    screen: () => ChangeEmailScreen,
    // The same screen changes either the phone number or the email. Any non-empty newPhone picks
    // the phone's title, and everything else the email's, but a parameters object must be there.
    title: ({newPhone}, t) =>
      t(newPhone ? 'ChangeEmail.routeNamePhone' : 'ChangeEmail.routeNameEmail'),
  },
  AvatarPreview: {screen: () => AvatarPreviewScreen, title: 'AvatarPreview.routeName'},
} satisfies SceneTable

/** The scenes of the main stack lie over the tabs. */
export const MODAL_SCENES = {
  SelectMedia: {screen: () => SelectMediaScene},
  TakePhotoOrVideo: {
    // The card lies behind the screen, so its black shows wherever the screen itself has not drawn
    // anything yet.
    screen: () => TakePhotoOrVideoScene,
    title: 'TakePhotoOrVideo.routeName',
    options: {cardStyle: {backgroundColor: appColors.staticBlack}},
  },
} satisfies SceneTable

/** To look a scene up by its name: the same one stands in several stacks. None may be missing. */
export const ALL_SCENES: Entries<keyof Scenes> = {
  ...DEFAULT_SCENES,
  ...AUTH_SCENES,
  ...GUEST_SCENES,
  ...COMMON_SCENES,
  ...HOME_SCENES,
  ...TELEMED_SCENES,
  ...MED_CARD_SCENES,
  ...PROFILE_SCENES,
  ...EDIT_PROFILE_SCENES,
  ...MODAL_SCENES,
}
