import type {BrandConfig, BrandLayerConfig} from '@/config/brand.types'
import {FAST_DECISIONS_KINDS, type FastDecisionKind} from '@/config/quickActions'

/** A made-up brand with everything on: for trying the app and for its tests, never for a store. */
export const brandLayer: BrandLayerConfig = {
  clinic: {phone: '+74950000002', email: 'info@trial.example'},
  api: {
    protocol: 'http',
    domain: 'localhost:4080',
    captcha_urls: {smartcaptcha: 'http://localhost:4080', recaptchav3: 'http://localhost:4080'},
    app_codes: [
      {
        code: 'com.kelvarodin.tavikonReact.TrialFamily',
        name: 'СЕМЕЙНАЯ\nКЛИНИКА',
        image: require('../assets/img/logo.png'),
      },
      {
        code: 'com.kelvarodin.tavikonReact.TrialChildren',
        name: 'ДЕТСКАЯ\nКЛИНИКА',
        image: require('../assets/img/logoChildren.png'),
      },
    ],
  },
  abilities: {
    show_mkk_appointment_button: true,
    is_telemed_available: true,
    is_demo_version: true,
    is_notification_type_enabled: {recommendations: true, assignments: true, directions: true},
    is_dark_theme_available: true,
  },
  naumen_chat: {
    apiHost: 'https://operators.trial.example',
    wsHost: 'wss://operators.trial.example',
    showcaseId: 'trial',
  },
  acquiring: {success: {path: '/pay/success'}, fail: {path: '/pay/fail'}},
}

export const finalLayer = (merged: BrandConfig): BrandConfig => ({
  ...merged,
  clinic_phone_ambulance: '+74950000003',
  fast_decisions: Object.values(FAST_DECISIONS_KINDS) as FastDecisionKind[],
})
