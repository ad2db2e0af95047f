import { useIsFocused } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import type { MatchData } from '@/api/contract/gameRecords';
import { useReducedMotion } from '@/platform/reducedMotion';
import { useAppDispatch, useAppSelector } from '@/store';
import { gameActions } from '@/store/game/gameActions';
import { useOutcome } from '@/views/velmo/components/useOutcome';
import {
  durationOf,
  FIRST_STEP,
  type FightStep,
  nextStep,
  ROUNDS,
  STILL_STEP,
} from './fightTimeline';

/** What the service has decided, and how much of it the player has seen. */
export interface Fight extends FightStep {
  match: MatchData;
}

/** Shows each match that the service has answered with, from the meeting to the result. */
export function useFight() {
  const dispatch = useAppDispatch();
  const isFocused = useIsFocused();
  const isStill = useReducedMotion();
  const answer = useAppSelector((state) => state.userVelmoReducer.successMatch);
  const [fight, setFight] = useState<Fight>();
  const isOn = fight !== undefined;

  useOutcome(answer, {
    isActive: isFocused,
    onSuccess: (match) => {
      setFight({ match, ...(isStill ? STILL_STEP : FIRST_STEP) });
      // The balances are up to date by now. With the answer gone from the store, no fight shows twice.
      dispatch(gameActions.deleteSuccess());
    },
  });

  // When the user leaves during a fight, the screen is ready for the next one.
  if (isOn && !isFocused) setFight(undefined);

  useEffect(() => {
    const wait = fight ? durationOf(fight) : null;
    if (!fight || wait === null) return;
    const timer = setTimeout(() => setFight({ ...fight, ...nextStep(fight) }), wait);
    return () => clearTimeout(timer);
  }, [fight]);

  useEffect(() => {
    if (!isOn) return;
    dispatch(gameActions.lockAction(true));
    return () => {
      dispatch(gameActions.lockAction(false));
    };
  }, [isOn, dispatch]);

  return {
    fight,
    /** The service has decided a fight, but the player hasn't seen yet how it ends. */
    isSecret: answer?.success === true || (fight !== undefined && fight.decided < ROUNDS),
    close: () => fight && setFight({ ...fight, stage: 'over' }),
    end: () => setFight(undefined),
  };
}
