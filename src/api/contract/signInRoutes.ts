import type { UserRecord } from './records';
import { type Answered, type Done, route } from './route';
import { SESSION } from './session';

/** The apps that can ask for a code. The mail names the one that did. */
export const APP_NAMES = { velmora: 'velmora', base: 'quandrel' } as const;

/** The kind of sign-in by ID and password. */
export const LOGIN_TYPE_PASSWORD = 'password';

/** The code of a refusal that asks the user to complete the profile first. */
export const CODE_PROFILE_INCOMPLETE = 40000;

/** The code of a refusal: since the password was reset, the private key signs nobody in. */
export const CODE_KEYS_LOCKED = 'KEYS_LOCKED';

/** The code of a refusal: the request needs the password, which the user hasn't typed for a while. */
export const CODE_PASSWORD_NEEDED = 'PASSWORD_NEEDED';

/** How long a code from a mail or a text message stays valid. */
export const CODE_LIFE_MS = 600_000;

/** The `type` of a code that confirms an e-mail address. */
export const EMAIL_CODE_TYPE = 'email';

export interface SignInAnswer extends Done {
  /** The user's record, without the values that stand beside it in this answer. */
  user: Omit<UserRecord, 'token' | 'isNonKycUser' | 'phoneAuth' | 'verified' | 'score'>;
  token: string;
  isNonKycUser: boolean;
  phoneAuth?: boolean;
  verified?: boolean;
  /** The home screen shows its extra widget once the user has this many jewels. */
  widgetCount: number;
}

/** What a refusal with `CODE_PROFILE_INCOMPLETE` holds beside its message. */
export interface ProfileIncomplete {
  token: string;
  email: string;
  nationality: string;
}

const PROFILE = {
  userId: 'text',
  publicKey: 'text',
  witness: 'text',
  nationality: 'text',
  deviceUuid: 'text',
  gender: 'number',
  name: 'text',
  birthName: 'text',
  fcmToken: 'text',
  birthday: 'text',
  appVersion: 'text',
  pass: 'text',
} as const;

/** Below `MAIN_API_URL`. */
export const signInRoutes = {
  signIn: route<SignInAnswer>()('/sign-in', {
    userId: 'text',
    /** Either the password or the private key. If both are sent, the password counts. */
    pass: 'text?',
    privateKey: 'text?',
    fcmToken: 'text',
    appVersion: 'text',
    loginType: 'text?',
  }),

  /** A new account without a profile. */
  register: route<Answered<UserRecord> & { isNonKycUser: boolean }>()('/register', {
    userId: 'text',
    publicKey: 'text',
    fcmToken: 'text',
    appName: 'text',
    appVersion: 'text',
    pass: 'text',
    otpKey: 'text',
  }),
  checkUserId: route<Done & { used: boolean }>()('/register/check-id', { userId: 'text' }),
  checkWitness: route<Done & { exists: boolean }>()('/register/check-witness', { userId: 'text' }),
  /** Completes the profile of an account that has none. */
  completeProfile: route<Done>()('/register/complete', {
    ...PROFILE,
    privateKey: 'text',
    token: 'text',
    loginType: 'text',
    appName: 'text',
  }),
  /** A new account with its full profile. */
  registerWithProfile: route<Answered<UserRecord>>()('/register/full', {
    ...PROFILE,
    countryName: 'text',
    otpKey: 'text',
  }),

  /** Whether the address belongs to the ID. */
  checkEmail: route<Done & { matches: boolean }>()('/password/check-email', {
    userId: 'text',
    email: 'text',
  }),
  /** The answer names the address to which the code was sent. */
  requestResetCode: route<Done & { email: string }>()('/password/code', {
    userId: 'text',
    app: 'text',
    email: 'text',
  }),
  resetPassword: route<Done & { result: number }>()('/password/reset', {
    userId: 'text',
    email: 'text',
    otp: 'text',
    pass: 'text',
  }),
  changePassword: route<Done>()('/password/change', { ...SESSION, pass: 'text', oldPass: 'text' }),

  sendEmailCode: route<Done>()('/email/code', {
    ...SESSION,
    email: 'text',
    type: 'text',
    app: 'text',
    /** Needed unless the user has typed it in the last ten minutes. */
    password: 'text?',
  }),
  verifyEmailCode: route<Done & { result: number }>()('/email/verify', {
    ...SESSION,
    otp: 'text',
    email: 'text',
  }),
} as const;
