/** Says what failed and why, and nothing of the data: an error object may carry a request or a key. */
export function logFailure(what: string, error: unknown): void {
  console.log(`[failed] ${what}:`, error instanceof Error ? error.message : 'unknown reason');
}
