import { type Dispatch, type SetStateAction, useEffect, useState } from 'react';

/** A count that falls by one a second until it reaches 0; setting it starts the second anew. */
export function useCountdownSeconds(
  initialSeconds: number,
): [seconds: number, setSeconds: Dispatch<SetStateAction<number>>] {
  const [seconds, setSeconds] = useState(initialSeconds);

  useEffect(() => {
    if (seconds <= 0) return;
    const step = setTimeout(() => setSeconds(seconds - 1), 1000);
    return () => clearTimeout(step);
  }, [seconds]);

  return [seconds, setSeconds];
}
