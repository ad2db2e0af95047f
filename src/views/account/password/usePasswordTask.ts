import { createObservableList } from '@/platform/observableList';

/** The pending change, if there is one. */
const changes = createObservableList<() => Promise<void>>();

/**
 * As `useTask`, but the lock is shared by all password pages: the task goes on when the user leaves the
 * page, and no page can start another one until it has ended.
 */
export function usePasswordTask() {
  return {
    busy: changes.useAll().length > 0,
    start(change: () => Promise<void>) {
      if (changes.all().length > 0) return;
      const end = changes.add(change);
      change().finally(end);
    },
  };
}
