import type { Context } from 'hono';
import { deleteCookie, getCookie, setCookie } from 'hono/cookie';

const INVITED_BY = 'invited-by';
/** Only requests to the services need it. */
const PATH = '/api';
const MONTH_SECONDS = 30 * 24 * 3600;

/** Lets the account that is registered next in this browser count as invited by this user. */
export const setInvitationCookie = (context: Context, userId: string): void =>
  setCookie(context, INVITED_BY, userId, {
    path: PATH,
    httpOnly: true,
    sameSite: 'Lax',
    maxAge: MONTH_SECONDS,
  });

/** The invitation whose link was opened last in this browser. */
export interface Invitation {
  /** As the browser sends it, so it may name nobody. */
  from: string;
  /** An invitation counts for one account. */
  clear(): void;
}

export const readInvitation = (context: Context): Invitation => ({
  from: getCookie(context, INVITED_BY) ?? '',
  clear: () => {
    deleteCookie(context, INVITED_BY, { path: PATH });
  },
});
