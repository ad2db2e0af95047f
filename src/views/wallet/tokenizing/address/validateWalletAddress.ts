import { isOutsideAddress } from '@/rules/walletAddress';

/** Says what is wrong with the address. Undefined if nothing is. */
export function validateWalletAddress(address: string): string | undefined {
  if (isOutsideAddress(address)) return undefined;
  return address !== '' && !address.startsWith('0x')
    ? 'A wallet address begins with 0x.'
    : 'This is not a valid wallet address. Please check each character.';
}
