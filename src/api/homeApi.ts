/*
 * Posts a user's id and token to the main service through `ask`.
 */
import { MAIN_API_URL } from '@/config/appConfig';
import { ask } from './ask';
import { mainRoutes } from './contract/accountRoutes';

export const fetchUserClass = (userId: string, token: string) =>
  ask(MAIN_API_URL, mainRoutes.userClass, { userId, token });
