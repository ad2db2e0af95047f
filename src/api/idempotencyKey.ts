import { bytesToHex, randomBytes } from '@noble/hashes/utils.js';
import { IDEMPOTENCY_KEY } from './contract/route';

/** By this key the services recognise a request that comes again, or another try of the same order. */
export const newIdempotencyKey = (): string => bytesToHex(randomBytes(16));

/** Without a key, `http.ts` gives the request one of its own. */
export const keyHeader = (idempotencyKey?: string): Record<string, string> =>
  idempotencyKey ? { [IDEMPOTENCY_KEY]: idempotencyKey } : {};
