import { createHash } from 'node:crypto';
import type { EXPIRY_CODES } from '@/config/game/gameIds';
import { findAccount, type Session } from '../accounts/accounts';
import { Refusal } from '../server/refusal';
import type { Call } from '../server/service';

/** The proofs that a request carries; its route says which it must. */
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

/** The app reads the end of a session from the body, not from the HTTP status. */
const ended = (code: (typeof EXPIRY_CODES)[number]) =>
  new Refusal(401, 'Your session has ended. Please sign in again.', { status: 401, code });

/** Made of the account's session, so that it ends with it; nobody can go back from one to the other. */
const gameTokenOf = ({ token }: Session): string =>
  createHash('sha256').update(`game ${token}`).digest('hex');

/** The ID of the user whose session the request proves, and the game's token for that session. */
export function gameSession({
  books,
  body: { userId, token, userToken, gameToken },
}: Pick<Call<GameCredentials>, 'books' | 'body'>): GameSession {
  const account = findAccount(books.accounts, userId);
  if (!account?.session || account.mustComplete) throw ended('SESSION_EXPIRED');

  const expected = gameTokenOf(account.session);
  const shown = [token, userToken].filter((one) => one !== undefined);
  if (shown.some((one) => one !== account.session?.token)) throw ended('SESSION_EXPIRED');
  if (gameToken === undefined ? shown.length === 0 : gameToken !== expected) {
    throw ended('GAME_TOKEN_EXPIRED');
  }
  return { userId: account.user.userId, gameToken: expected };
}
