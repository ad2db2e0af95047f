import type { SessionFields } from '@/api/contract/session';
import { useAppSelector } from '.';

/** The signed-in user as the services want to know them. While nobody is signed in, both are empty. */
export function useSession(): SessionFields {
  const userId = useAppSelector(({ account }) => account.userId) ?? '';
  const token = useAppSelector(({ account }) => account.token) ?? '';
  return { userId, token };
}
