import type {AppInfo} from '@/api/schema'

/** What the clinic's app offers at the start: everything. The desk switches single fields. */
export const appInfo: AppInfo = {
  requireStartPageAuth: false,
  uiType: '',
  authIdentifiers: 'both',
  showEsiaAuth: true,
  showQrCodeAuth: true,
  requiredRegistrationFields: 'lastName, firstName, birthDate, gender',
  ageLimitLow: 100,
  ageLimitHigh: 14,

  isCaptchaEnabled: true,
  captchaType: 'smartcaptcha',
  captchaSiteKey: 'trial-site-key',

  appVersionMin: 'ios:1, android:1',
  appVersionText: '',
  linkGooglePlay: 'https://store.example/clinic-app',
  linkRuStore: 'https://store.example/ru/clinic-app',
  isReviewEnabled: true,

  mapsType: 'yandex',
  mapsAppKey: 'trial-maps-key',
  sendReqMapLimit: false,

  showFilterOnline: true,
  showFavoriteDoctors: true,
  showDoctorsRating: true,
  usePlExGrWebSpecializations: true,
  filterWithPlanningOnly: true,
  filterWithTimeSlotsOnly: false,
  useTimeSlotsCache: true,
  timeSlotsCacheDepth: 89,
  visitCustomCheck: 'all',
  isSettingChildRepresentativeEnabled: true,
  showAddVisitComment: true,
  noVisitKindsText: '',
  noSlotsText: '',
  showVisitPrice: true,
  showFieldCost: false,

  isPaymentsEnabled: true,
  showPayVisitButton: 'all',
  showInvoices: true,
  doctorBeforeCallText:
    'Вызов врача на дом\nПри угрозе жизни звоните 112.\nВрач приедет в течение дня, точное время сообщит оператор.',
  doctorCallText: 'Оператор перезвонит вам в течение 15 минут и назовёт время приезда врача.',

  isDirectionsEnabled: true,
  isPrescribedDrugsEnabled: true,
  showReviewVisitDoctor: true,
  mmkReviewHighRaiting: '**Спасибо за высокую оценку!** Мы передадим её врачу.',
  mmkReviewLowRaiting: 'Спасибо за отзыв. **Нам жаль**, что приём вас разочаровал: мы разберёмся.',

  showFastButtonsOnMainPage: true,
  showFastReportErrorButton: true,
  maxBotAddress: 'https://messenger.example/clinic-bot',
  showChatWithOperator: true,
  /** The answer puts the clinic server's own address before it. */
  chatServerAddress: '/chat',
  isRecommendationsEnabled: true,

  chatMessagesAllowBeforeVisit: 60,
  chatMessagesAllowAfterVisit: 1440,

  showLanguageSwitch: true,
  isFaqEnabled: true,
  showInsuranceDMS: true,
}
