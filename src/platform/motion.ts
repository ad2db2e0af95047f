/** How a view looks at one moment of its movement. */
export interface Look {
  /** In pixels, downwards. */
  translateY?: number;
  scale?: number;
  opacity?: number;
}

/** The two inner points of a Bézier curve from 0, 0 to 1, 1. */
export type Curve = readonly [x1: number, y1: number, x2: number, y2: number];

export interface Step {
  from: Look;
  to: Look;
  ms: number;
  /** Without one, the speed stays the same. */
  curve?: Curve;
}

/** Steps that follow each other. After the last one the view stays as it is. */
export interface Motion {
  steps: readonly Step[];
  /** Repeats the last step without end. */
  isEndless?: boolean;
}

export const STILL = { translateY: 0, scale: 1, opacity: 1 } satisfies Look;
