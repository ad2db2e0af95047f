import type { Refused } from '@/api/contract/route';
import {
  CODE_KEYS_LOCKED,
  CODE_PROFILE_INCOMPLETE,
  type ProfileIncomplete,
  type SignInAnswer,
} from '@/api/contract/signInRoutes';
import { failureText } from '@/api/failures';
import { RequestError } from '@/api/http';
import { i18n } from '@/locales/i18n';
import { generalErrorText } from '@/locales/messages';

interface Refusal {
  success: false;
  /** For `showMessage`: a text, or the key of one. */
  message: string;
  /** Set if the private key signs the user in no more, since the password was reset. */
  code?: typeof CODE_KEYS_LOCKED;
}

/** The user has to complete the account's profile before signing in. */
interface Incomplete extends ProfileIncomplete {
  success: false;
  message: string;
  code: typeof CODE_PROFILE_INCOMPLETE;
}

interface SignedIn extends Pick<SignInAnswer, 'isNonKycUser'> {
  success: true;
  message: '';
  /** Whether the user has an e-mail address. */
  email: boolean;
}

export type SignInResult = SignedIn | Refusal | Incomplete;

const isIncomplete = (answer: Refused): answer is Refused & ProfileIncomplete =>
  answer.code === CODE_PROFILE_INCOMPLETE;

export function failedSignIn(error: unknown): Refusal | Incomplete {
  const answer = error instanceof RequestError ? error.response?.data : undefined;
  if (answer && isIncomplete(answer)) {
    const { message, token, email, nationality } = answer;
    return { code: CODE_PROFILE_INCOMPLETE, message, success: false, token, email, nationality };
  }
  if (answer?.code === CODE_KEYS_LOCKED) {
    return { code: CODE_KEYS_LOCKED, message: answer.message, success: false };
  }
  // Any other error comes from this phone, when it can't store the user for example.
  const message = error instanceof RequestError ? failureText(error) : generalErrorText(i18n.t);
  return { message, success: false };
}
