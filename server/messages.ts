/** What the clinic says when it refuses, in the languages of the app. */
const messages = {
  alreadyCancelled: {
    ru: 'Этот приём уже отменён',
    en: 'This visit has already been cancelled',
    fr: 'Ce rendez-vous est déjà annulé',
  },
  captcha: {
    ru: 'Подтвердите, что вы не робот',
    en: 'Please confirm that you are not a robot',
    fr: 'Veuillez confirmer que vous n’êtes pas un robot',
  },
  contactTaken: {
    ru: 'Этот адрес или номер уже используется',
    en: 'This address or number is already in use',
    fr: 'Cette adresse ou ce numéro est déjà utilisé',
  },
  failure: {
    ru: 'Сервер клиники временно недоступен',
    en: 'The clinic server is temporarily unavailable',
    fr: 'Le serveur de la clinique est momentanément indisponible',
  },
  incomplete: {
    ru: 'Не все данные заполнены',
    en: 'Some of the data is missing',
    fr: 'Il manque des données',
  },
  loginTaken: {
    ru: 'Пользователь с таким логином уже зарегистрирован',
    en: 'A user with this login is already registered',
    fr: 'Un utilisateur avec cet identifiant est déjà inscrit',
  },
  notAdmitted: {
    ru: 'Запись к этому врачу закрыта. Позвоните в клинику',
    en: 'This doctor takes no new patients. Please call the clinic',
    fr: 'Ce médecin ne prend pas de nouveaux patients. Veuillez appeler la clinique',
  },
  notFound: {ru: 'Запись не найдена', en: 'Not found', fr: 'Introuvable'},
  notYours: {
    ru: 'Нет доступа к этой медицинской карте',
    en: 'You have no access to this medical card',
    fr: 'Vous n’avez pas accès à ce dossier médical',
  },
  otherClinic: {
    ru: 'Вход выполнен в другую клинику',
    en: 'You are signed in to another clinic',
    fr: 'Vous êtes connecté à une autre clinique',
  },
  paid: {
    ru: 'Счёт уже оплачен',
    en: 'The invoice is already paid',
    fr: 'La facture est déjà payée',
  },
  invoiceHeld: {
    ru: 'Этот счёт сейчас оплачивают',
    en: 'This invoice is being paid right now',
    fr: 'Cette facture est en cours de paiement',
  },
  payAtReception: {
    ru: 'Счёт оплачивается в регистратуре клиники',
    en: 'This invoice can only be paid at the reception',
    fr: 'Cette facture se règle à l’accueil de la clinique',
  },
  signIn: {ru: 'Войдите в приложение', en: 'Please sign in', fr: 'Veuillez vous connecter'},
  signInUnfinished: {
    ru: 'Вход ещё не завершён',
    en: 'The sign-in is not finished yet',
    fr: 'La connexion n’est pas encore terminée',
  },
  slotTaken: {
    ru: 'Это время уже занято. Выберите другое',
    en: 'This time has just been taken. Please choose another one',
    fr: 'Cet horaire vient d’être pris. Veuillez en choisir un autre',
  },
  tooLateToCancel: {
    ru: 'Приём уже начался, отменить его нельзя',
    en: 'The visit has already begun and can no longer be cancelled',
    fr: 'Le rendez-vous a déjà commencé et ne peut plus être annulé',
  },
  unknownUser: {
    ru: 'Пользователь с таким логином не найден',
    en: 'There is no user with this login',
    fr: 'Aucun utilisateur avec cet identifiant',
  },
  weakPassword: {
    ru: 'Пароль должен быть не короче 8 символов',
    en: 'The password must have at least 8 characters',
    fr: 'Le mot de passe doit comporter au moins 8 caractères',
  },
  wrongCode: {ru: 'Неверный код', en: 'Wrong code', fr: 'Code incorrect'},
  wrongPassword: {
    ru: 'Неверный логин или пароль',
    en: 'Wrong login or password',
    fr: 'Identifiant ou mot de passe incorrect',
  },
} as const

/**
 * Taken from the table itself, so a new message is allowed as a key as soon as it is added, and a
 * removed or renamed one stops compiling wherever its old name is still used under this type. The
 * keys are the short names that routes give to a Refusal, such as 'paid'.
 */
export type MessageKey = keyof typeof messages
/**
 * The same codes name the texts inside each message. Another language needs its code here, a
 * branch in toLanguage, which would otherwise turn it into Russian, and a text in every message.
 */
export type Language = 'ru' | 'en' | 'fr'

/**
 * Compares the whole code, case included: 'en' and 'fr' pass, while 'EN', 'en-US', 'de' and a
 * missing code all give 'ru'. A caller that has a full locale must shorten it first.
 */
export const toLanguage = (code?: string): Language =>
  code === 'en' || code === 'fr' ? code : 'ru'

/**
 * There is no fallback at run time, so both arguments have to be of the narrow types; pass a raw
 * language code through toLanguage first. The lookup also guards the table: under strict type
 * checking, a message that lacks one of the three languages is an error here. For example, 'paid'
 * with 'en' gives 'The invoice is already paid'.
 */
export const say = (key: MessageKey, language: Language) => messages[key][language]
