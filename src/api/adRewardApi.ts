import { MAIN_API_URL, REWARDED_AD_COUNT } from '@/config/appConfig';
import { ask } from './ask';
import { adRewardRoutes } from './contract/adRewardRoutes';

export async function fetchAdCount(userId: string, token: string): Promise<number> {
  const { data } = await ask(MAIN_API_URL, adRewardRoutes.count, { userId, token });
  return data.count;
}

/** All tries for one reward have the same key: a try whose answer was lost may have brought it. */
export async function claimAdReward(userId: string, token: string, idempotencyKey: string) {
  const body = { userId, token, usedAdCount: REWARDED_AD_COUNT };
  const { data } = await ask(MAIN_API_URL, adRewardRoutes.claim, body, idempotencyKey);
  return data;
}
