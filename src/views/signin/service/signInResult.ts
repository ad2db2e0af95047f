import type { Refused } from '@/api/contract/route';
import {
  CODE_PROFILE_INCOMPLETE,
  type ProfileIncomplete,
  type SignInAnswer,
} from '@/api/contract/signInRoutes';
import { RequestError } from '@/api/http';
import { failureText } from '@/helpers/errors';
import { i18n } from '@/locales/i18n';
import { generalErrorText } from '@/locales/messages';

interface Refusal {
  success: false;
  /** The key of a text, or a text to be shown as it is. */
  message: string;
  code?: undefined;
}

/** The account exists, but signing in has to wait until its profile is complete. */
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
  // Without a request that failed, it was this phone that did.
  const message = error instanceof RequestError ? failureText(error) : generalErrorText(i18n.t);
  return { message, success: false };
}
