/** Whether a text holds only signs of the Base58 alphabet, which has no 0, O, I and l. */
export const isBase58 = (text: string): boolean => !/[^1-9A-HJ-NP-Za-km-z]/.test(text);

/** The key of the text that says what is wrong with a private key; undefined for a good one. */
export const validatePrivateKey = (key: string): 'Invalid_Private_Key' | undefined =>
  key && isBase58(key) ? undefined : 'Invalid_Private_Key';
