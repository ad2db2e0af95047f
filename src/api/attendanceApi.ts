/*
 * Reads the services' date and checks the user in for the day. Both reject if the service refuses,
 * because a body without `success` makes `accepted` throw.
 */
import { APP_VERSION, MAIN_API_URL } from '@/config/appConfig';
import { dateKey } from '@/rules/dates';
import { ask } from './ask';
import { type CheckIn, mainRoutes } from './contract/accountRoutes';
import type { SessionFields } from './contract/session';
import { accepted } from './http';
import { userTokenApi } from './userTokenApi';

export const attendanceApi = {
  /** The services' date. Near midnight the phone may still have another one. */
  today: async (): Promise<string> => dateKey(accepted(await userTokenApi.fetchServerClock()).data),

  // `days` in the result has today only, so add it to the stored days instead of replacing them.
  async checkIn({ userId, token }: SessionFields, otpKey: string): Promise<CheckIn> {
    const body = { token, userId, appVersion: APP_VERSION, otpKey };
    return (await ask(MAIN_API_URL, mainRoutes.checkIn, body)).data;
  },
};
