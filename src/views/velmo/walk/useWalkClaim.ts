import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { useInterval } from '@/components/useInterval';
import { useTask } from '@/components/useTask';
import { logFailure } from '@/helpers/logFailure';
import { startStepRun, syncWalkSections } from '@/helpers/steps/stepStore';
import { generalErrorText } from '@/locales/messages';
import { useTranslation } from '@/locales/useTranslation';
import { useAppDispatch, useAppSelector } from '@/store';
import { showMessage } from '@/store/feedback';
import { gameActions } from '@/store/game/gameActions';
import { useSession } from '@/store/useSession';
import { useOutcome } from '@/views/velmo/components/useOutcome';
import { useClaimedSections } from './useClaimedSections';
import { usePedometerAvailable, usePedometerSince } from './usePedometer';
import { countSteps, endClaim, isClaimable, restartSteps, walkClaim } from './walkClaim';

const COUNT_MS = 3000;

/** Runs one job after the other, since all of them read and write the same stored steps. */
function useTaskQueue() {
  const last = useRef<Promise<unknown>>(Promise.resolve());
  return (job: () => Promise<unknown>) => {
    last.current = last.current.then(job).catch((error) => logFailure('counting steps', error));
  };
}

/** Counts the user's steps, and claims the reward for 500 of them. */
export function useWalkClaim() {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const { userId, token } = useSession();
  const answer = useAppSelector((state) => state.userVelmoReducer.successRewardWalk);
  const claimed = useClaimedSections();
  const [claimableSteps, setClaimableSteps] = useState(0);
  const [canClaim, setCanClaim] = useState(false);
  const enqueue = useTaskQueue();
  const { start } = useTask();

  const count = async (steps: number) => {
    const claimable = await countSteps(steps);
    setClaimableSteps(claimable);
    setCanClaim(await isClaimable(claimable));
  };

  const isAvailable = usePedometerAvailable();
  const [reading, hasReading] = usePedometerSince(isAvailable, (first) => {
    enqueue(() => startStepRun(first));
    enqueue(() => count(first));
  });
  useInterval(() => enqueue(() => count(reading)), hasReading ? COUNT_MS : null);

  const follow = useEffectEvent((sections: number) => enqueue(() => syncWalkSections(sections)));
  useEffect(() => {
    if (claimed !== undefined) follow(claimed);
  }, [claimed]);

  const end = useEffectEvent(() => enqueue(endClaim));
  useEffect(() => {
    if (answer) end();
  }, [answer]);
  useOutcome(answer, {
    onSuccess: () => {
      enqueue(async () => {
        await restartSteps(reading);
        setClaimableSteps(0);
        setCanClaim(false);
      });
      dispatch(gameActions.deleteSuccess());
    },
  });

  const claim = () =>
    start(async () => {
      dispatch(gameActions.statusShowLoading(true));
      try {
        dispatch(gameActions.getRewardWalk(await walkClaim({ userId, token })));
      } catch (error) {
        logFailure('claiming steps', error);
        dispatch(gameActions.statusShowLoading(false));
        showMessage(dispatch, generalErrorText(t));
      }
    });

  return { claimed: claimed ?? 0, claimableSteps, canClaim, claim };
}
