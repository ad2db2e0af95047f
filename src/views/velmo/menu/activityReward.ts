import { useEffect } from 'react';
import type { GameActivity } from '@/api/contract/gameRecords';
import { ACTIVITY_DURATION_MS } from '@/config/game/gameConstants';
import { useAppDispatch, useAppSelector } from '@/store';
import { gameActions } from '@/store/game/gameActions';

/** Whether the running activity has come to its end, so that its reward waits. */
export const isRewardReady = (
  { id, startTime }: Partial<GameActivity>,
  activities: readonly { id: number }[] | undefined,
  now: number,
): boolean =>
  !!startTime &&
  now - ACTIVITY_DURATION_MS > startTime &&
  activities?.some((activity) => activity.id === id) === true;

/** Looks whenever an activity starts or ends, not by the clock. */
export function useActivityReward(): void {
  const dispatch = useAppDispatch();
  const { id, startTime } = useAppSelector(
    ({ userVelmoReducer }) => userVelmoReducer.userPellgrove.activity ?? NO_ACTIVITY,
  );
  const activities = useAppSelector(
    ({ itemsVelmoReducer }) => itemsVelmoReducer.activitiesPellgrove,
  );
  useEffect(() => {
    const isReady = isRewardReady({ id, startTime }, activities, Date.now());
    dispatch(gameActions.showActivityReward(isReady));
  }, [dispatch, id, startTime, activities]);
}

const NO_ACTIVITY: Partial<GameActivity> = {};
