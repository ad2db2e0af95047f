import { type Answered, type Done, route } from './route';
import { SESSION } from './session';

/** `key` is the phone's clock in ms, and `otpKey` is made from it and the user's ID. */
const PROVEN = { ...SESSION, otpKey: 'text', key: 'number' } as const;

/** Below `MAIN_API_URL`. `phone` holds the digits of the number with its country's code. */
export const phoneRoutes = {
  /** Says which number the user is about to confirm. */
  register: route<Done>()('/phone-number', { ...PROVEN, phone: 'number', nCode: 'text' }, 'game'),
  confirm: route<Done>()(
    '/phone-number/confirm',
    { ...PROVEN, phone: 'number', idToken: 'text', nCode: 'text' },
    'game',
  ),
};

/** The user of a phone number, as the service that sends text messages knows them. */
export interface PhoneUser {
  phoneNumber: string;
}

/** Below `PHONE_SIGN_IN_URL`. These requests know nothing of the app's accounts. */
export const phoneSignInRoutes = {
  sendCode: route<Answered<{ verificationId: string }>>()('/send-code', { phone: 'text' }),
  signIn: route<Answered<{ user: PhoneUser; idToken: string }>>()('/sign-in', {
    verificationId: 'text',
    code: 'text',
  }),
};
