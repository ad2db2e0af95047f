/*
 * Reads the user id and token from the account state; an undefined one becomes ''.
 */
import type { SessionFields } from '@/api/contract/session';
import { useAppSelector } from '@/store';

/** Of the signed-in user. */
export function useSession(): SessionFields {
  const { userId = '', token = '' } = useAppSelector(({ account }) => account);
  return { userId, token };
}
