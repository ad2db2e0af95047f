import { withPatience } from './patience';

const PATIENCE = 10_000;

/**
 * Resolves as soon as the host answers anything at all, rejects when it can't be reached.
 * Takes a host's name or a full address.
 */
export async function resolveHost(host: string): Promise<void> {
  const address = host.includes('://') ? host : `https://${host}/`;
  await withPatience(PATIENCE, (signal) => fetch(address, { cache: 'no-store', signal }));
}
