/** The fields by which the services know a signed-in user. */
export const SESSION = { userId: 'text', token: 'text' } as const;

export interface SessionFields {
  userId: string;
  token: string;
}
