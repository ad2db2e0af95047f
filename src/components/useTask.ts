import { useRef, useState } from 'react';

/** A mutex, so that a double press sends a form only once: while a task runs, `start` does nothing. */
export function useTask(): { busy: boolean; start: (task: () => Promise<void>) => void } {
  const running = useRef(false);
  const [busy, setBusy] = useState(false);

  const start = (task: () => Promise<void>) => {
    // `busy` changes only with the next render, and a double press is faster.
    if (running.current) return;
    running.current = true;
    setBusy(true);
    task().finally(() => {
      running.current = false;
      setBusy(false);
    });
  };
  return { busy, start };
}
