/** No messages reach a page that nobody has open. */
export const pushToken = async (): Promise<string | null> => null;
