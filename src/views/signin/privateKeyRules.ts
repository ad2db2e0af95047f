/** Removes what isn't Base58, which has no 0, O, I and l: they are easily mistaken for each other. */
export const toBase58 = (text: string): string => text.replace(/[^1-9A-HJ-NP-Za-km-z]/g, '');

export const isBase58 = (text: string): boolean => toBase58(text) === text;

/** Gives the key of an error text, or undefined if the private key can be right. */
export const validatePrivateKey = (key: string): 'Invalid_Private_Key' | undefined =>
  key && isBase58(key) ? undefined : 'Invalid_Private_Key';
