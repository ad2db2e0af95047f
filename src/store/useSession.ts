import type { SessionFields } from '@/api/contract/session';
import { useAppSelector } from '.';

/** What requests send to say who the user is. While nobody is signed in, both are empty. */
export function useSession(): SessionFields {
  const userId = useAppSelector(({ account }) => account.userId) ?? '';
  const token = useAppSelector(({ account }) => account.token) ?? '';
  return { userId, token };
}

/** Whether the app shows the pages of a signed-in user, and not its start or the sign-in. */
export const useIsSignedIn = (): boolean =>
  useAppSelector(({ splash }) => !splash.isSplash && !splash.isAuth);
