import { createHash } from 'node:crypto';
import type { EXPIRY_CODES } from '@/config/game/gameIds';
import { findAccount } from '../accounts/accounts';
import { Refusal } from '../server/refusal';
import type { Call } from '../server/service';
import type { Session } from '../state';

/** Requests prove the session by one or two of these tokens; each route says by which. */
export interface GameCredentials {
  userId: string;
  token?: string;
  userToken?: string;
  gameToken?: string;
}

export interface GameSession {
  userId: string;
  gameToken: string;
}

/** The game's screens read `status` and `code` in the body, not the HTTP status. */
const sessionEnded = (code: (typeof EXPIRY_CODES)[number]) =>
  new Refusal(401, 'Your session has ended. Please sign in again.', { status: 401, code });

/** Derived from the account's token, so both end together. A hash can't be turned back into it. */
const gameTokenOf = ({ token }: Session): string =>
  createHash('sha256').update(`game ${token}`).digest('hex');

/** Refuses a request without a valid session; gives the user's ID and the game's token. */
export function gameSession({
  state,
  body: { userId, token, userToken, gameToken },
}: Pick<Call<GameCredentials>, 'state' | 'body'>): GameSession {
  const account = findAccount(state.accounts, userId);
  if (!account?.session || account.mustComplete) throw sessionEnded('SESSION_EXPIRED');

  const expected = gameTokenOf(account.session);
  const shown = [token, userToken].filter((one) => one !== undefined);
  if (shown.some((one) => one !== account.session?.token)) throw sessionEnded('SESSION_EXPIRED');
  if (gameToken === undefined ? shown.length === 0 : gameToken !== expected) {
    throw sessionEnded('GAME_TOKEN_EXPIRED');
  }
  return { userId: account.user.userId, gameToken: expected };
}
