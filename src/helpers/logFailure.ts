/** Logs only the error's message: the whole object may hold a password or a key. */
export function logFailure(what: string, error: unknown): void {
  console.log(`[failed] ${what}:`, error instanceof Error ? error.message : 'unknown reason');
}
