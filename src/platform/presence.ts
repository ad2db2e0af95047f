import { useSyncExternalStore } from 'react';

/** Keeps a list of what is on the screen at the moment, oldest first. */
export function createPresence<Item>() {
  let present: readonly Item[] = [];
  const listeners = new Set<() => void>();

  const change = (next: readonly Item[]) => {
    present = next;
    for (const tell of listeners) tell();
  };
  const subscribe = (listener: () => void) => {
    listeners.add(listener);
    return () => {
      listeners.delete(listener);
    };
  };

  return {
    all: () => present,
    /** The returned function removes the item again. */
    add(item: Item): () => void {
      change([...present, item]);
      return () => change(present.filter((other) => other !== item));
    },
    useAll: () => useSyncExternalStore(subscribe, () => present),
  };
}
