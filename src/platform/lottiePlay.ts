import { STILL_PROGRESS } from './motion';
import { useReducedMotion } from './reducedMotion';

/** Plays an animation in a loop, or shows one of its frames to users who want less motion. */
export const useLottiePlay = () =>
  useReducedMotion()
    ? ({ autoPlay: false, progress: STILL_PROGRESS } as const)
    : ({ autoPlay: true, loop: true } as const);
