import type { LOGIN_TYPE_PASSWORD } from '@/api/contract/signInRoutes';
import type { SignInCredentials } from '@/api/loginApi';
import { APP_VERSION } from '@/config/appConfig';
import { passwordError } from '@/rules/passwordRules';
import { validateUserId } from '@/rules/userIdRules';
import { toBase58, validatePrivateKey } from '../privateKeyRules';

export const LOGIN_TYPE_KEY = 'privateKey';

/** The user signs in with one of the two. The page only offers the password. */
type Proof =
  | { type: typeof LOGIN_TYPE_PASSWORD; password: string }
  | { type: typeof LOGIN_TYPE_KEY; privateKey: string };

/** IDs have letters and digits only. Other characters come in by mistake, when pasting for one. */
export const cleanUserId = (typed: string): string => typed.replace(/[^A-Za-z0-9]/g, '');

/** Gives the body of the sign-in request, or the key of an error text. */
export function makeCredentials(
  typedId: string,
  proof: Proof,
  fcmToken: string,
): { error: string } | { credentials: SignInCredentials } {
  const userId = cleanUserId(typedId);
  const idError = validateUserId(userId);
  if (idError) return { error: idError };

  if (proof.type === LOGIN_TYPE_KEY) {
    const privateKey = toBase58(proof.privateKey);
    const error = validatePrivateKey(privateKey);
    const credentials = { userId, privateKey, fcmToken, appVersion: APP_VERSION };
    return error ? { error } : { credentials };
  }
  const { password: pass, type: loginType } = proof;
  const error = passwordError(pass);
  const credentials = { userId, pass, fcmToken, appVersion: APP_VERSION, loginType };
  return error ? { error } : { credentials };
}
