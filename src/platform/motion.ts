/** What an `AnimatedView` can change. */
export interface AnimatedStyle {
  /** In pixels, to the right and downwards. */
  translateX?: number;
  translateY?: number;
  scale?: number;
  opacity?: number;
}

/** The two inner points of a Bézier easing from 0, 0 to 1, 1. */
export type EasingCurve = readonly [x1: number, y1: number, x2: number, y2: number];

/** Begins and ends gently, like something that swings. */
export const EASE_IN_OUT: EasingCurve = [0.42, 0, 0.58, 1];

export interface Step {
  from: AnimatedStyle;
  to: AnimatedStyle;
  ms: number;
  /** Without one, the animation is linear. */
  easing?: EasingCurve;
}

/**
 * An animation of steps that follow each other. After the last one the view stays as it is, or they all repeat
 * without end.
 */
export type Motion = { steps: readonly Step[] } | { repeats: Step | readonly Step[] };

export const stepsOf = (motion: Motion): readonly Step[] =>
  'repeats' in motion ? [motion.repeats].flat() : motion.steps;

/** The values of all that a step doesn't name. */
export const DEFAULT_STYLE = {
  translateX: 0,
  translateY: 0,
  scale: 1,
  opacity: 1,
} satisfies AnimatedStyle;

const isMoved = ({ translateX, translateY, scale }: AnimatedStyle) =>
  translateX !== undefined || translateY !== undefined || scale !== undefined;

/**
 * What is left of an animation for users who want less motion: fades stay, and anything that moves is in its
 * last place at once. What repeats without end doesn't begin.
 */
export function stillMotion(motion: Motion): Motion | undefined {
  if ('repeats' in motion) return undefined;
  const last = motion.steps.at(-1);
  const moves = motion.steps.some(({ from, to }) => isMoved(from) || isMoved(to));
  return last && moves ? { steps: [{ from: last.to, to: last.to, ms: 1 }] } : motion;
}

/** The frame of a picture animation that stands for the whole, as a part of its length. */
export const STILL_PROGRESS = 0.5;
