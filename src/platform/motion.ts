/** How a view looks at one moment of its movement. */
export interface Look {
  /** In pixels, to the right and downwards. */
  translateX?: number;
  translateY?: number;
  scale?: number;
  opacity?: number;
}

/** The two inner points of a Bézier curve from 0, 0 to 1, 1. */
export type Curve = readonly [x1: number, y1: number, x2: number, y2: number];

/** Begins and ends gently, as for something that swings. */
export const SOFT: Curve = [0.42, 0, 0.58, 1];

export interface Step {
  from: Look;
  to: Look;
  ms: number;
  /** Without one, the speed stays the same. */
  curve?: Curve;
}

/**
 * Steps that follow each other. After the last one the view stays as it is, or all of them repeat
 * without end.
 */
export type Motion = { steps: readonly Step[] } | { repeats: Step | readonly Step[] };

export const stepsOf = (motion: Motion): readonly Step[] =>
  'repeats' in motion ? [motion.repeats].flat() : motion.steps;

export const STILL = { translateX: 0, translateY: 0, scale: 1, opacity: 1 } satisfies Look;
