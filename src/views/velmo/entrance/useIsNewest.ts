import { useEffect, useState, useSyncExternalStore } from 'react';

let mounted: readonly symbol[] = [];
const listeners = new Set<() => void>();

function change(next: readonly symbol[]): void {
  mounted = next;
  for (const tell of listeners) tell();
}

function subscribe(listener: () => void): () => void {
  listeners.add(listener);
  return () => {
    listeners.delete(listener);
  };
}

/** The game can be open twice, below the main tabs and above them: only the newest may act. */
export function useIsNewest(): boolean {
  const [self] = useState(() => Symbol('game'));
  useEffect(() => {
    change([...mounted, self]);
    return () => change(mounted.filter((other) => other !== self));
  }, [self]);
  return useSyncExternalStore(subscribe, () => mounted.at(-1) === self);
}
