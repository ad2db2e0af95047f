/** Logs only the error's message: the whole object may hold a password or a key. */
export function logFailure(what: string, error: unknown): void {
  console.log(`[failed] ${what}:`, error instanceof Error ? error.message : 'unknown reason');
}

/** For tasks that may fail one by one. */
export async function logRejections(what: string, tasks: readonly unknown[]): Promise<void> {
  for (const end of await Promise.allSettled(tasks)) {
    if (end.status === 'rejected') logFailure(what, end.reason);
  }
}
