import { useState } from 'react';
import { useInterval } from '@/components/useInterval';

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

/**
 * The figure to show for a balance. When the balance grows the figure counts up to it. When it
 * falls, or while another screen is open, the figure changes at once.
 */
export function useCountUp(value: number, isSeen: boolean): number {
  const [count, setCount] = useState<Count>({ from: value, to: value, step: STEPS });
  const figure = figureOf(count);
  const isCounting = count.step < STEPS;
  if (count.to !== value || (isCounting && !isSeen)) {
    setCount({ from: figure, to: value, step: isSeen && value > figure ? 0 : STEPS });
  }
  useInterval(
    () => setCount((last) => ({ ...last, step: last.step + 1 })),
    isCounting ? STEP_MS : null,
  );
  return figure;
}
