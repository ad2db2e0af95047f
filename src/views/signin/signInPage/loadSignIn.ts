/** Cipher, keys and database load after the sign-in page, so that the page shows sooner. */
export const loadSignIn = () => import('../service/signInService');
