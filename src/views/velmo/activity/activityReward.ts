import { useEffect } from 'react';
import type { GameActivity } from '@/api/contract/gameRecords';
import { ACTIVITY_DURATION_MS } from '@/config/game/gameConstants';
import { serviceNow } from '@/helpers/time/serviceClock';
import { useAppDispatch, useAppSelector } from '@/store';
import { gameActions } from '@/store/game/gameActions';

/** Whether the running activity has ended, so that the user can collect its reward. */
export const isRewardReady = (
  { id, startTime }: Partial<GameActivity>,
  activities: readonly { id: number }[] | undefined,
  now: number,
): boolean =>
  !!startTime &&
  now - ACTIVITY_DURATION_MS > startTime &&
  activities?.some((activity) => activity.id === id) === true;

/**
 * Marks the menu when a reward is ready. It checks when an activity starts or ends and when
 * `isWatching` becomes true, not all the time.
 */
export function useActivityReward(isWatching = true): void {
  const dispatch = useAppDispatch();
  const { id, startTime } = useAppSelector(
    ({ userVelmoReducer }) => userVelmoReducer.userPellgrove.activity ?? NO_ACTIVITY,
  );
  const activities = useAppSelector(
    ({ itemsVelmoReducer }) => itemsVelmoReducer.activitiesPellgrove,
  );
  useEffect(() => {
    if (!isWatching) return;
    const isReady = isRewardReady({ id, startTime }, activities, serviceNow());
    dispatch(gameActions.showActivityReward(isReady));
  }, [dispatch, id, startTime, activities, isWatching]);
}

const NO_ACTIVITY: Partial<GameActivity> = {};
