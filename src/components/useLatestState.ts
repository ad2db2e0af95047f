import { useCallback, useRef, useState } from 'react';

/**
 * State of which each change begins with the one before, even if nothing has been drawn since. A busy phone
 * reports the last letter and the end of typing together, and so do fields that a password manager fills. With
 * what was drawn last, the second of the two would undo the first.
 */
export function useLatestState<State>(initial: State) {
  const [state, setState] = useState(initial);
  const latest = useRef(initial);
  /** Gives the new state, too. */
  const update = useCallback((change: (now: State) => State): State => {
    latest.current = change(latest.current);
    setState(latest.current);
    return latest.current;
  }, []);
  return [state, update] as const;
}
