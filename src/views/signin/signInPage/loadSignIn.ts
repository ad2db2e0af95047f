import { preloadDatabase } from '@/platform/database';

/** Cipher, keys and database load after the sign-in page, so that the page shows sooner. */
export const loadSignIn = () => import('../service/signInService');

/** Loads them while the user types. What fails to load now loads when the user signs in. */
export const preloadSignIn = (): Promise<void> =>
  loadSignIn()
    .then(preloadDatabase)
    .catch(() => undefined);
