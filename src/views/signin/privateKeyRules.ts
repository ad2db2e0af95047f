/** Base58 leaves out 0, O, I and l, which are easily mistaken for each other. */
export const isBase58 = (text: string): boolean => !/[^1-9A-HJ-NP-Za-km-z]/.test(text);

/** Gives the key of an error text, or undefined if the private key can be right. */
export const validatePrivateKey = (key: string): 'Invalid_Private_Key' | undefined =>
  key && isBase58(key) ? undefined : 'Invalid_Private_Key';
