import { useEffect } from 'react';
import { useTimeout } from '@/components/useTimeout';
import { useReducedMotion } from '@/platform/reducedMotion';
import { useAppDispatch, useAppSelector } from '@/store';
import { gameActions } from '@/store/game/gameActions';

const ANIMATION_MS = 2500;

/**
 * Returns a function that plays the animation of an upgrade and then shows how the upgrade went. When
 * the screen closes before that, the animation ends, and plays anew once the screen is back. For players who want
 * less motion, it leaves out the animation.
 */
export function useUpgradeAnimation(): () => void {
  const dispatch = useAppDispatch();
  const isPlaying = useAppSelector((state) => state.statusVelmoReducer.upgrading);

  // Showing the result also ends the animation.
  useTimeout(() => dispatch(gameActions.showNotiUpgrade(true)), isPlaying ? ANIMATION_MS : null);

  useEffect(
    () => () => {
      dispatch(gameActions.showUpgrading(false));
    },
    [dispatch],
  );
  const isStill = useReducedMotion();
  return () =>
    dispatch(isStill ? gameActions.showNotiUpgrade(true) : gameActions.showUpgrading(true));
}
