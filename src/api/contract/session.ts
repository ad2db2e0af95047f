/** Most requests of a signed-in user have these fields. */
export const SESSION = { userId: 'text', token: 'text' } as const;

export interface SessionFields {
  userId: string;
  token: string;
}
