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
