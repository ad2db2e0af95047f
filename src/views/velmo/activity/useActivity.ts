/*
 * Gathers the player's activity from the store into one object for a view, together with the
 * actions that are possible now. Starting and cancelling only open a popup, while claiming sends
 * its request directly. The phase joins two separate parts of the store: the activity's own flag
 * and the mark that its reward is ready.
 */
import { useIsFocused } from '@react-navigation/native';
import { POPUP_KINDS } from '@/config/game/popups';
import { activityObstacle } from '@/rules/activityRules';
import { useAppDispatch, useAppSelector } from '@/store';
import { gameActions } from '@/store/game/gameActions';
import { useOutcome } from '@/views/velmo/components/useOutcome';

/**
 * The flag of the activity comes first: a reward mark without an active activity still gives
 * 'idle'.
 */
function phaseOf(isActive: boolean, isRewardReady: boolean) {
  if (!isActive) return 'idle';
  return isRewardReady ? 'finished' : 'running';
}

/** The game's one activity, where the player is with it, and what they can do next. */
export function useActivity() {
  const dispatch = useAppDispatch();
  const isFocused = useIsFocused();
  const player = useAppSelector((state) => state.userVelmoReducer.userPellgrove);
  const credentials = useAppSelector((state) => state.userVelmoReducer.dataUser);
  // Undefined while the list is missing or empty, and then `start` is undefined too.
  const entry = useAppSelector((state) => state.itemsVelmoReducer.activitiesPellgrove?.[0]);
  const isRewardReady = useAppSelector((state) => state.statusVelmoReducer.showReward);

  const started = useAppSelector((state) => state.userVelmoReducer.successGetActivities);
  const claimed = useAppSelector((state) => state.userVelmoReducer.successGetReward);
  const cancelled = useAppSelector((state) => state.userVelmoReducer.successCancelActivities);
  useOutcome(started, { isActive: isFocused });
  useOutcome(claimed, { isActive: isFocused });
  useOutcome(cancelled, { isActive: isFocused });

  const obstacle = activityObstacle(player);

  return {
    player,
    entry,
    obstacle,
    phase: phaseOf(player.activity?.active === true, isRewardReady),
    start:
      entry && player.rank && !obstacle
        ? () =>
            dispatch(
              gameActions.statusPopupNoti({ type: POPUP_KINDS.startActivity, param: entry.id }),
            )
        : undefined,
    cancel: () => dispatch(gameActions.statusPopupNoti({ type: POPUP_KINDS.cancelActivity })),
    claim: () => {
      // This check stands before the loading state is shown, since without credentials no request
      // follows that could end it.
      if (!credentials) return;
      dispatch(gameActions.statusShowLoading(true));
      dispatch(gameActions.getActivityReward(credentials));
    },
  } as const;
}

export type Activity = ReturnType<typeof useActivity>;
