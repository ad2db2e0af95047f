/** The browser build receives no push messages. */
export const pushToken = async (): Promise<string | null> => null;
