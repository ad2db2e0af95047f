import { useSyncExternalStore } from 'react';

/** A list that components can subscribe to: of open windows, for example. The oldest item is first. */
export function createObservableList<Item>() {
  let items: readonly Item[] = [];
  const listeners = new Set<() => void>();

  const change = (next: readonly Item[]) => {
    items = next;
    for (const tell of listeners) tell();
  };
  const subscribe = (listener: () => void) => {
    listeners.add(listener);
    return () => {
      listeners.delete(listener);
    };
  };

  return {
    all: () => items,
    set: change,
    /** The returned function removes the item again. */
    add(item: Item): () => void {
      change([...items, item]);
      return () => change(items.filter((other) => other !== item));
    },
    useAll: () => useSyncExternalStore(subscribe, () => items),
  };
}
