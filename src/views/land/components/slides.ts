import { motion } from '@/config/theme';
import type { Motion } from '@/platform/motion';

/** Slows down towards the end. */
const EASE_OUT = [0.2, 0.8, 0.2, 1] as const;

/** Moves something into the window from below, and out again. */
export function slidesOver(height: number): Record<'in' | 'out', Motion> {
  const [below, inPlace] = [{ translateY: height }, { translateY: 0 }];
  return {
    in: { steps: [{ from: below, to: inPlace, ms: motion.usual, easing: EASE_OUT }] },
    out: { steps: [{ from: inPlace, to: below, ms: motion.usual }] },
  };
}
