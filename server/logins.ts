/** The code that confirms everything. Any other one is refused. */
export const VALID_CODE = '12345'
/** The password of every login below. */
export const PASSWORD = 'Patient1!'

/** What to sign in with, and what one meets there. `npm start` and the desk show this table. */
export const LOGINS = {
  anna: {login: '+7 (900) 000-00-01', note: 'cards of two relatives; also anna@clinic.example'},
  boris: {login: 'boris@clinic.example', note: 'e-mail only, no relatives'},
  vera: {login: '+7 (900) 000-00-03', note: 'a code is asked for after the password'},
  gleb: {login: '+7 (900) 000-00-04', note: 'the password has expired'},
  daria: {login: '+7 (900) 000-00-05', note: 'the same, but with a token in the answer'},
  egor: {login: '+7 (900) 000-00-06', note: 'has no medical card and no birth date yet'},
  zoya: {
    login: '+7 (900) 000-00-07',
    note: 'hundreds of visits and invoices; an online visit is about to end, unpaid',
  },
  ilya: {login: '+7 (900) 000-00-08', note: 'a medical card without any record yet'},
} as const

/** Keys of the website's sign-in code with a fixed fate; /website?key=... shows their QR codes. */
export const QR_KEYS = {
  'key-waiting': 'waits for the confirmation and accepts it',
  'key-refused': 'waits, but the confirmation fails',
  'key-used': 'has been confirmed before',
  'key-unknown': 'is no longer known',
} as const
