import { adRewardRoutes, CODE_FOR_THE_USER } from '@/api/contract/adRewardRoutes';
import { REWARDED_AD_COUNT } from '@/config/serviceSettings';
import { signedIn } from '../accounts/authentication';
import { Refusal } from '../server/refusal';
import { on } from '../server/service';
import { HOUSE, move } from '../wallet/ledger';
import { toMillionths } from '../wallet/millionths';

/** In aKova. */
const REWARD = 5;

const count = on(adRewardRoutes.count, (call) => {
  const { userId } = signedIn(call).user;
  return { success: true, data: { count: call.state.watchedAds[userId] ?? 0 } };
});

const claim = on(adRewardRoutes.claim, (call) => {
  const { userId } = signedIn(call).user;
  const { watchedAds, wallets } = call.state;
  const left = (watchedAds[userId] ?? 0) - REWARDED_AD_COUNT;
  if (call.body.usedAdCount !== REWARDED_AD_COUNT || left < 0) {
    const message = `A reward takes ${REWARDED_AD_COUNT} advertisements.`;
    throw new Refusal(409, message, { code: CODE_FOR_THE_USER });
  }
  watchedAds[userId] = left;
  const amount = toMillionths(REWARD);
  const memo = 'Advertisements';
  const reward = { type: 'reward', kind: 'aKova', from: HOUSE, to: userId, memo } as const;
  move(wallets, { ...reward, amount, at: call.now });
  return { success: true, data: { count: left, reward: REWARD } };
});

export const adRewards = [count, claim];
