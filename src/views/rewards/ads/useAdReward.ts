import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { claimAdReward, fetchAdCount } from '@/api/adRewardApi';
import { CODE_FOR_THE_USER } from '@/api/contract/adRewardRoutes';
import { isRefused } from '@/api/failures';
import { RequestError } from '@/api/http';
import { newIdempotencyKey } from '@/api/idempotencyKey';
import { useCountdownSeconds } from '@/components/useCountdownSeconds';
import { useTask } from '@/components/useTask';
import { AD_REWARD_COOLDOWN } from '@/config/luckyBoxRewards';
import { STORAGE_KEYS } from '@/config/storageKeys';
import { keyValueStore } from '@/helpers/storage/keyValueStore';
import { delay } from '@/helpers/time/delay';
import { useAppDispatch, useAppSelector } from '@/store';
import { adRewardActions } from '@/store/actionCreators';
import { showRequestError } from '@/store/showError';
import { useSession } from '@/store/useSession';

const { AD_REWARD_MARK, AD_REWARD_COOLDOWN_START } = STORAGE_KEYS;

/** The seconds until the next advertisement can be watched; 0 or less when it can be now. */
async function cooldownLeft(): Promise<number> {
  if (!(await keyValueStore.get(AD_REWARD_MARK))) return 0;
  const start = Number(await keyValueStore.get(AD_REWARD_COOLDOWN_START));
  return start + AD_REWARD_COOLDOWN - Math.floor(Date.now() / 1000) || 0;
}

/** How a claim ended: with the reward in aKova, or with the reason why there is none. */
export type ClaimResult = { reward: number } | { failure: string };

/** Only this refusal's message is meant for the user. */
function reasonOf(error: unknown): string {
  const refusal = error instanceof RequestError ? error.response?.data : undefined;
  return refusal?.code === CODE_FOR_THE_USER ? refusal.message : 'error';
}

export function useAdReward() {
  const dispatch = useAppDispatch();
  const { userId, token } = useSession();
  const watched = useAppSelector(({ Ads }) => Ads.aKovaAds.totalGKova);
  const [isLoading, setIsLoading] = useState(true);
  const [secondsLeft, setSecondsLeft] = useCountdownSeconds(0);
  const [result, setResult] = useState<ClaimResult>();
  const [showsResult, setShowsResult] = useState(false);
  const { start } = useTask();
  /** Of the claim that has had no answer yet. */
  const unanswered = useRef<string>(undefined);

  const setWatched = (totalGKova: number) =>
    dispatch(adRewardActions.totalChallengeGKova({ totalGKova }));

  const open = useEffectEvent(async () => {
    try {
      setSecondsLeft(await cooldownLeft());
      setWatched(await fetchAdCount(userId, token));
    } catch (error) {
      setWatched(0);
      showRequestError(dispatch, error);
    }
    setIsLoading(false);
  });
  useEffect(() => {
    open();
  }, []);

  const tell = async (end: ClaimResult) => {
    setResult(end);
    await delay(100);
    setShowsResult(true);
  };

  const claim = async () => {
    setIsLoading(true);
    unanswered.current ??= newIdempotencyKey();
    try {
      const { count, reward } = await claimAdReward(userId, token, unanswered.current);
      unanswered.current = undefined;
      setWatched(count);
      await tell({ reward });
    } catch (error) {
      if (isRefused(error)) unanswered.current = undefined;
      // Keeps the user from claiming again and again while the service refuses.
      await delay(1200);
      setIsLoading(false);
      await tell({ failure: reasonOf(error) });
    }
  };

  return {
    watched,
    isLoading,
    secondsLeft,
    result,
    showsResult,
    claim: () => start(claim),
    closeResult: async () => {
      setShowsResult(false);
      // The window still shows its text while it fades out. After a failure the user may claim again by then.
      if (!result || 'failure' in result) return;
      await delay(500);
      setIsLoading(false);
    },
  };
}
