import { useState } from 'react';
import { useInterval } from '@/components/useInterval';
import { useReducedMotion } from '@/platform/reducedMotion';

/** Few steps are enough for digits, and leave time for other work on a slow phone. */
const STEPS = 12;
const STEP_MS = 600 / STEPS;

interface Count {
  from: number;
  to: number;
  step: number;
}

/** Fast at first, and slower towards the end. */
function figureOf({ from, to, step }: Count): number {
  if (step >= STEPS) return to;
  return Math.floor(from + (to - from) * (1 - (1 - step / STEPS) ** 3));
}

interface CountUpOptions {
  /** Where to begin when the figure first shows. Usually it begins at its value. */
  from?: number;
  /** On a screen that isn't open, the figure changes at once. */
  isSeen?: boolean;
}

/** The text of a figure that counts up when it grows. When it falls, it changes at once. */
export function useCountUp(
  value: number,
  format: (value: number) => string,
  { from = value, isSeen = true }: CountUpOptions = {},
): string {
  const counts = !useReducedMotion() && isSeen;
  const [count, setCount] = useState<Count>({
    from,
    to: value,
    step: counts && value > from ? 0 : STEPS,
  });
  const figure = figureOf(count);
  const isCounting = count.step < STEPS;
  if (count.to !== value || (isCounting && !counts)) {
    setCount({ from: figure, to: value, step: counts && value > figure ? 0 : STEPS });
  }
  useInterval(
    () => setCount((last) => ({ ...last, step: last.step + 1 })),
    isCounting ? STEP_MS : null,
  );
  return format(figure);
}
