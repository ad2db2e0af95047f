import { KOVA_SIGN } from '@/config/walletAssetKinds';

/** A figure with the coin's sign, name or initial: "1ϟ", "१ϟ", "1 KOVA". */
const FEE = /\p{Nd}+ ?(ϟ|\p{L}+)/u;

/** The texts name a fee of one Kova, each as its language writes it. Any other fee takes its place. */
export const withFee = (text: string, fee: number, sign = KOVA_SIGN): string =>
  fee === 1 && sign === KOVA_SIGN ? text : text.replace(FEE, `${fee}${sign}`);
