import { MAIN_API_URL } from '@/config/appConfig';
import { TRELPING_DOWNLOAD } from '@/rules/trelping';
import { api } from '.';
import { ask } from './ask';
import type { TrelpingState } from './contract/records';
import type { SessionFields } from './contract/session';
import { trelpingRoutes } from './contract/trelpingRoutes';
import { accepted } from './http';

export const trelpingApi = {
  async list(session: SessionFields): Promise<TrelpingState[]> {
    const body = { ...session, offset: 0, count: TRELPING_DOWNLOAD };
    return (await ask(MAIN_API_URL, trelpingRoutes.list, body)).data;
  },

  /** The state of the last one, if there is any. */
  newest: async ({ userId, token }: SessionFields): Promise<TrelpingState | undefined> =>
    accepted(await api.fetchAccountInfo(userId, token)).data.trelping,

  async request(
    session: SessionFields,
  ): Promise<Pick<TrelpingState, 'munber' | 'createdTimestamp'>> {
    const { munber, createdTimestamp } = (await ask(MAIN_API_URL, trelpingRoutes.request, session))
      .data;
    return { munber, createdTimestamp };
  },
};
