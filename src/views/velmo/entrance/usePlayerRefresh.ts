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

/**
 * Asks for the player's record when the user comes back to the game, and when the service has given
 * something. It waits while a request, the reel or a fight is under way. After a failure it asks again.
 * The coin for land comes with a request of its own, which `ask` sends too and `askForCoin` alone.
 */
export function usePlayerRefresh(ask: () => void, askForCoin: () => void): void {
  const isVisible = useIsVisible();
  const isBusy = useAppSelector(
    ({ statusVelmoReducer: status }) => status.statusLoading || status.stateLockAction,
  );
  const player = useAppSelector((state) => state.userVelmoReducer.userPellgrove);
  const maxEnergy = useAppSelector((state) => state.userVelmoReducer.homeUser?.maxEnergy);

  // Whoever was in the wallet or in another app may have spent or received something there.
  const [wasAway, setWasAway] = useState(false);
  if (!isVisible && !wasAway) setWasAway(true);
  const [failures, setFailures] = useState(0);
  const hasWalkInfo = useAppSelector((state) => state.userVelmoReducer.walkInfor !== undefined);
  useActionListener('SUCCESS_GET_USER', ({ getApiGetUser, getApiWalk }) => {
    const hasRecord = getApiGetUser?.success === true;
    if (hasRecord) setWasAway(false);
    const isComplete = hasRecord && (hasWalkInfo || getApiWalk?.success === true);
    setFailures(isComplete ? 0 : failures + 1);
  });
  useActionListener('ERROR_GET_USER', () => setFailures(failures + 1));

  const refresh = useEffectEvent(ask);
  // The game asks for the first record when it opens.
  const canAsk = isVisible && !isBusy && (player.id !== undefined || failures > 0);
  const dueAt = wasAway || failures > 0 ? 0 : nextGain(player, maxEnergy);
  useEffect(() => {
    if (!canAsk || dueAt === undefined) return;
    const delay = Math.max(dueAt + MARGIN_MS - serviceNow(), retryDelay(failures));
    const timer = setTimeout(() => refresh(), delay);
    return () => clearTimeout(timer);
  }, [canAsk, dueAt, failures]);

  const [coinFailures, setCoinFailures] = useState(0);
  useActionListener('SUCCESS_GET_L2', ({ getL2Coin }) =>
    setCoinFailures(getL2Coin?.success ? 0 : coinFailures + 1),
  );
  useActionListener('ERROR_GET_L2', () => setCoinFailures(coinFailures + 1));
  const refreshCoin = useEffectEvent(askForCoin);
  const isCoinMissing = canAsk && failures === 0 && coinFailures > 0;
  useEffect(() => {
    if (!isCoinMissing) return;
    const timer = setTimeout(() => refreshCoin(), retryDelay(coinFailures));
    return () => clearTimeout(timer);
  }, [isCoinMissing, coinFailures]);
}
