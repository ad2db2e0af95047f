import type { BodyOf } from '@/api/contract/route';
import { signInRoutes } from '@/api/contract/signInRoutes';
import { post } from '@/api/http';
import { MAIN_API_URL } from '@/config/appConfig';

/** Either by password or by private key. */
export type SignInCredentials = BodyOf<typeof signInRoutes.signIn>;

export const loginApi = (credentials: SignInCredentials) =>
  post(MAIN_API_URL, signInRoutes.signIn, credentials);
