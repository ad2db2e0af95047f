import { MAIN_API_URL } from '@/config/appConfig';
import { mainRoutes } from './contract/accountRoutes';
import { ask } from './http';

export const fetchUserClass = (userId: string, token: string) =>
  ask(MAIN_API_URL, mainRoutes.userClass, { userId, token });
