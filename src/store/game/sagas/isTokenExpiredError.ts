import type { HttpAnswer } from '@/api/contract/httpAnswer';
import type { Refused } from '@/api/contract/route';
import { EXPIRY_CODES } from '@/config/game/gameIds';

/**
 * Whether the game's service refused because the session has ended. The body says so, not the HTTP
 * status.
 */
export function isTokenExpiredError(refusal: HttpAnswer<Refused> | undefined): boolean {
  const { code, status } = refusal?.data ?? {};
  console.log('[game] failed', refusal?.status ?? 'without an answer', code);
  return EXPIRY_CODES.some((expired) => expired === code) || status === 401;
}
