/*
 * Holds the middle layer of the configuration, above the base values and below the brand's.
 * Records merge key by key, so a brand that sets only `recommendations` to true keeps `visits:
 * true` from here, while a list would merge by position.
 */
import type {BrandAbilities, BrandApiConfig, BrandConfig} from './brand.types'

/**
 * The picked fields keep their optionality: `analytics` may be left out, the two phone fields may
 * not.
 */
interface ProductDefaults
  extends Pick<BrandConfig, 'phone_mask' | 'phone_pre_filled' | 'analytics'> {
  /**
   * The two omitted fields have no common value; `BrandLayerConfig` makes each brand give them.
   */
  api: Omit<BrandApiConfig, 'domain' | 'app_codes'>
  /**
   * The whole type, not a partial one: a new required ability doesn't compile until it has a
   * default here.
   */
  abilities: BrandAbilities
}

/** What every brand of the product starts from. */
export const productDefaultsConfig: ProductDefaults = {
  api: {
    protocol: 'https',
    path: '/Ridoruzovove/CentralService',
    chat_api_url: 'https://chat.vistule.example',
    chat_websocket_url: 'wss://chat.vistule.example',
    captcha_urls: {
      smartcaptcha: 'https://smartcaptcha.yandexcloud.net',
      recaptchav3: 'https://www.google.com',
    },
  },
  phone_mask: '+7 ([000]) [000]-[00]-[00]',
  phone_pre_filled: '+7 (',
  abilities: {
    show_mkk_appointment_button: false,
    is_telemed_available: false,
    is_demo_version: false,
    is_notification_type_enabled: {
      all: true,
      mmk: true,
      visits: true,
      recommendations: false,
      other: true,
      assignments: false,
      directions: false,
    },
    is_visit_came_enabled: true,
    is_medcard_activation_by_phone_call_available: false,
    is_pin_flow_enabled: true,
    is_dark_theme_available: false,
    // These switch nothing (`brand.types.ts` says why).
    is_guest_access_allowed: false,
    hide_doctor_rating: true,
    is_esia_enabled: false,
    is_directions_enabled: false,
    is_assignments_enabled: false,
    is_payments_enabled: true,
    is_invoices_enabled: true,
    is_prices_visible_in_visits: true,
    doctors_schedule_filter_defaults: {with_time_slots_only: false},
    user_auth_with_email_and_not_phone: false,
  },
}
