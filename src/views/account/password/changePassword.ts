import { signInRoutes } from '@/api/contract/signInRoutes';
import { post } from '@/api/http';
import { MAIN_API_URL } from '@/config/appConfig';

/** The old password is empty for an account that has none. */
export const changePassword = (userId: string, token: string, pass: string, oldPass: string) =>
  post(MAIN_API_URL, signInRoutes.changePassword, { userId, token, pass, oldPass });
