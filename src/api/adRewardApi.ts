import { MAIN_API_URL, REWARDED_AD_COUNT } from '@/config/appConfig';
import { ask } from './ask';
import { adRewardRoutes } from './contract/adRewardRoutes';

export async function fetchAdCount(userId: string, token: string): Promise<number> {
  const { data } = await ask(MAIN_API_URL, adRewardRoutes.count, { userId, token });
  return data.count;
}

export async function claimAdReward(userId: string, token: string) {
  const body = { userId, token, usedAdCount: REWARDED_AD_COUNT };
  const { data } = await ask(MAIN_API_URL, adRewardRoutes.claim, body);
  return data;
}
