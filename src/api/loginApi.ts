import { MAIN_API_URL } from '@/config/appConfig';
import { ask } from './ask';
import type { BodyOf } from './contract/route';
import { signInRoutes } from './contract/signInRoutes';

/** The user signs in with the password (`pass`) or with the private key. */
export type SignInCredentials = BodyOf<typeof signInRoutes.signIn>;

export const loginApi = (credentials: SignInCredentials) =>
  ask(MAIN_API_URL, signInRoutes.signIn, credentials);
