import { isBase58 } from './isBase58';

/** Nothing for any text of Base58 signs, else the key of the text that says what is wrong. */
export const validatePrivateKey = (key: string): 'Invalid_Private_Key' | undefined =>
  key && isBase58(key) ? undefined : 'Invalid_Private_Key';
