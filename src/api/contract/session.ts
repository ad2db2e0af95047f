/** The fields by which the services know a signed-in user. */
export const SESSION = { userId: 'text', token: 'text' } as const;
