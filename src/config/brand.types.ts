import type {ImageRequireSource} from 'react-native'
import type {FastDecisionKind} from './quickActions'

export interface BrandAppCode {
  /** What the server knows the app code by; it travels in the `app-code` header. */
  code: string
  /** May hold a line break. */
  name: string
  image: ImageRequireSource
  image_start?: ImageRequireSource
}

export interface BrandApiConfig {
  protocol: string
  domain: string
  path: string
  version?: string
  app_codes: BrandAppCode[]
  /** @spare The clinic's server tells where the chat is. */
  chat_api_url: string
  /** @spare */
  chat_websocket_url: string
  /** Each captcha provider's address; the paths of its pages are its own. */
  captcha_urls: {smartcaptcha: string; recaptchav3: string}
}

/**
 * @spare Brands name them, but they switch nothing: whether there are payments, invoices, prices, directions and
 * medicines is up to the clinic's server (`AppInfo`).
 */
interface UnreadAbilities {
  is_guest_access_allowed: boolean
  hide_doctor_rating: boolean
  is_esia_enabled: boolean
  is_directions_enabled: boolean
  is_assignments_enabled: boolean
  is_payments_enabled: boolean
  is_invoices_enabled: boolean
  is_prices_visible_in_visits: boolean
  doctors_schedule_filter_defaults: {with_time_slots_only: boolean}
  user_auth_with_email_and_not_phone: boolean
}

export interface BrandAbilities extends UnreadAbilities {
  show_mkk_appointment_button: boolean
  is_telemed_available: boolean
  is_demo_version: boolean
  is_notification_type_enabled: Partial<
    Record<
      'all' | 'mmk' | 'visits' | 'recommendations' | 'other' | 'assignments' | 'directions',
      boolean
    >
  >
  is_visit_came_enabled: boolean
  is_medcard_activation_by_phone_call_available: boolean
  is_pin_flow_enabled: boolean
  is_dark_theme_available: boolean
}

export type ClinicTab = 'contacts' | 'doctors' | 'photos' | 'reviews'

/** Tells by an address part or by query parameters that the payment page has come to an end. */
export interface AcquiringRule {
  path?: string
  params?: Record<string, string>
}

export interface BrandConfig {
  appIdentifier: string
  clinic_info: {
    initial_tab: ClinicTab
    available_tabs: ClinicTab[]
    tabs_with_visit_button: ClinicTab[]
    custom_header_background: boolean
  }
  home: {content_positions: Record<number, string>}
  new_visit: {show_background_image: boolean}
  /** @spare */
  clinics: {show_rating: boolean}
  default_language: 'ru' | 'en' | 'fr'
  /** @spare Each list has its own. */
  page_size: number
  clinic_phone: string
  clinic_phone_ambulance?: string
  /** @spare */
  clinic_email: string
  clinic?: {phone?: string; email?: string}
  custom_payment_web_props: {url: string; titleTranslationKey?: string} | null
  analytics?: {yandex_metrica_key?: string}
  crash_reports?: {bugsnag_key?: string}
  api: BrandApiConfig
  phone_mask: string
  phone_pre_filled: string
  abilities: BrandAbilities
  fast_decisions?: FastDecisionKind[]
  /** @spare */
  clinic_tabs?: {icon: string; translateKey: string}[]
  acquiring?: {success?: AcquiringRule; fail?: AcquiringRule}
}

type Layer<T> = T extends readonly (infer Item)[]
  ? Layer<Item>[]
  : T extends object
    ? {[Key in keyof T]?: Layer<T[Key]> | null}
    : T

/** What a brand's folder says of itself; whatever it leaves out comes from the product. */
export interface BrandLayerConfig extends Omit<Layer<BrandConfig>, 'appIdentifier' | 'api'> {
  api: Partial<BrandApiConfig> & Pick<BrandApiConfig, 'domain' | 'app_codes'>
  naumen_chat?: {apiHost: string; wsHost: string; showcaseId: string}
}
