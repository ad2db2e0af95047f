import { useEffect, useEffectEvent, useState } from 'react';
import type { GameUser } from '@/api/contract/gameRecords';
import { useIsVisible } from '@/components/useIsVisible';
import { FREE_SPINS } from '@/config/game/gameConstants';
import { retryDelay } from '@/helpers/time/retryDelay';
import { serviceNow } from '@/helpers/time/serviceClock';
import { useAppSelector } from '@/store';
import { useActionListener } from '@/store/actionListeners';

/** When the service next gives the player something: spins and energy by the hour, the rest by the day. */
export function nextGain(
  { spin = 0, energy = 0, nextRefill, nextDay }: Partial<GameUser>,
  maxEnergy = Number.POSITIVE_INFINITY,
): number | undefined {
  if (!nextRefill || !nextDay) return undefined;
  return spin >= FREE_SPINS && energy >= maxEnergy ? nextDay : Math.min(nextRefill, nextDay);
}

/** Timers may end a moment early, and the service would have nothing to give yet. */
const MARGIN_MS = 100;

/** How often in a row the game's service has given less than the whole record, and whether it answered at all. */
const NO_FAILURES = { times: 0, wasAnswered: true };

/**
 * Asks for the player's record when the user comes back to the game, and when the service has given
 * something. It waits while a request, the reel or a fight is under way. After a failure it asks again.
 */
export function usePlayerRefresh(ask: () => void, askForCoin: () => void): void {
  const isVisible = useIsVisible();
  const isBusy = useAppSelector(
    ({ statusVelmoReducer: status }) => status.statusLoading || status.stateLockAction,
  );
  const player = useAppSelector((state) => state.userVelmoReducer.userPellgrove);
  const maxEnergy = useAppSelector((state) => state.userVelmoReducer.homeUser?.maxEnergy);
  const hasWalkInfo = useAppSelector((state) => state.userVelmoReducer.walkInfor !== undefined);

  // Whoever was in the wallet or in another app may have spent or received something there.
  const [wasAway, setWasAway] = useState(false);
  if (!isVisible && !wasAway) setWasAway(true);
  const [failures, setFailures] = useState(NO_FAILURES);
  const times = failures.times + 1;
  useActionListener('SUCCESS_GET_USER', ({ getApiGetUser, getApiWalk }) => {
    const hasRecord = getApiGetUser?.success === true;
    if (hasRecord) setWasAway(false);
    const isComplete = hasRecord && (hasWalkInfo || getApiWalk?.success === true);
    setFailures(isComplete ? NO_FAILURES : { times, wasAnswered: true });
  });
  useActionListener('ERROR_GET_USER', ({ err }) =>
    setFailures({ times, wasAnswered: err !== undefined }),
  );

  const refresh = useEffectEvent(ask);
  const hasFailed = failures.times > 0;
  // The game asks for the first record when it opens.
  const canAsk = isVisible && !isBusy && (player.id !== undefined || hasFailed);
  const dueAt = wasAway || hasFailed ? 0 : nextGain(player, maxEnergy);
  useEffect(() => {
    if (!canAsk || dueAt === undefined) return;
    const pause = retryDelay(failures.times, failures.wasAnswered);
    const timer = setTimeout(() => refresh(), Math.max(dueAt + MARGIN_MS - serviceNow(), pause));
    return () => clearTimeout(timer);
  }, [canAsk, dueAt, failures]);

  // The next request for the record asks for the coin too.
  useCoinRetry(canAsk && !hasFailed, askForCoin);
}

/** The coin for land comes with a request of its own, which may fail alone. */
function useCoinRetry(canAsk: boolean, ask: () => void): void {
  const [failures, setFailures] = useState(0);
  useActionListener('SUCCESS_GET_L2', ({ getL2Coin }) =>
    setFailures(getL2Coin?.success ? 0 : failures + 1),
  );
  useActionListener('ERROR_GET_L2', () => setFailures(failures + 1));

  const retry = useEffectEvent(ask);
  useEffect(() => {
    if (!canAsk || failures === 0) return;
    const timer = setTimeout(() => retry(), retryDelay(failures));
    return () => clearTimeout(timer);
  }, [canAsk, failures]);
}
