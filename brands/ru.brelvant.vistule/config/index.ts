import type {BrandConfig, BrandLayerConfig} from '@/config/brand.types'

export const brandLayer: BrandLayerConfig = {
  clinic: {phone: '+74950000001', email: 'info@brelvant.example'},
  api: {
    domain: 'api.brelvant.example',
    app_codes: [
      {
        code: 'com.kelvarodin.tavikonReact.BrelVant',
        name: 'БРЕЛ ВАНТ',
        image: require('../assets/img/logo.png'),
      },
    ],
  },
  abilities: {
    is_telemed_available: false,
    is_visit_came_enabled: false,
    // These switch nothing (`brand.types.ts` says why).
    is_payments_enabled: false,
    is_invoices_enabled: false,
    is_prices_visible_in_visits: false,
    doctors_schedule_filter_defaults: {with_time_slots_only: true},
  },
}

/** Applied last: no other layer can change what it sets. */
export const finalLayer = (merged: BrandConfig): BrandConfig => ({
  ...merged,
  fast_decisions: ['appointment', 'callDoctorHome', 'medCard', 'callClinic', 'aboutClinic'],
  clinic_tabs: [
    {icon: 'comments', translateKey: 'ClinicTabs.contacts'},
    {icon: 'man', translateKey: 'ClinicTabs.doctors'},
    {icon: 'picture', translateKey: 'ClinicTabs.photos'},
  ],
  clinics: {...merged.clinics, show_rating: false},
})
