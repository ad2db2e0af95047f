const PATIENCE = 10_000;

/**
 * Resolves as soon as the host answers anything at all, rejects when it can't be reached.
 * Takes a host's name or a full address.
 */
export async function resolveHost(host: string): Promise<void> {
  const waiting = new AbortController();
  const timer = setTimeout(() => waiting.abort(), PATIENCE);
  try {
    await fetch(host.includes('://') ? host : `https://${host}/`, {
      cache: 'no-store',
      signal: waiting.signal,
    });
  } finally {
    clearTimeout(timer);
  }
}
