/** The cipher, the keys and the database come behind the page, so that typing can begin without them. */
export const loadSignIn = () => import('../service/signInService');
