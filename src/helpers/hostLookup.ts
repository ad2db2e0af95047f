import { abortOnTimeout } from './time/timeout';

const TIMEOUT_MS = 10_000;

/**
 * Checks the connection: rejects when the host can't be reached. Any answer will do, also an error. Takes a
 * host's name or a full address.
 */
export async function resolveHost(host: string): Promise<void> {
  const address = host.includes('://') ? host : `https://${host}/`;
  await abortOnTimeout(TIMEOUT_MS, (signal) => fetch(address, { cache: 'no-store', signal }));
}
