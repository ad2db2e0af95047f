import { MAIN_API_URL, SERVER_CLOCK_URL } from '@/config/appConfig';
import { mainRoutes } from './contract/accountRoutes';
import type { clockRoute } from './contract/clockRoutes';
import type { AnswerOf, Route } from './contract/route';
import type { SESSION } from './contract/session';
import { post, send } from './http';

export const asUser =
  <Answer>(route: Route<typeof SESSION, Answer, 'plain'>) =>
  (userId: string, token: string) =>
    post(MAIN_API_URL, route, { userId, token });

export const userTokenApi = {
  fetchAttendanceRecord: asUser(mainRoutes.attendance),
  fetchKycAdCount: asUser(mainRoutes.jewelCount),
  fetchAccountInfo: asUser(mainRoutes.accountInfo),
  fetchKovaCoinData: asUser(mainRoutes.coinData),
  fetchServerClock: () => send<AnswerOf<typeof clockRoute>>(SERVER_CLOCK_URL),
};
