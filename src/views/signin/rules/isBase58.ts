/** Whether a text holds only signs of the Base58 alphabet, which has no 0, O, I and l. */
export const isBase58 = (text: string): boolean => !/[^1-9A-HJ-NP-Za-km-z]/.test(text);
