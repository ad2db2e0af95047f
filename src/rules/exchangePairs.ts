import type { AssetKind } from '@/api/contract/records';

export interface Pair<Kind = AssetKind> {
  from: Kind;
  to: Kind;
}

/** The kinds in the lists of the form. */
export type ExchangeKind = Exclude<AssetKind, 'mKova' | 'Dorvik'>;

/**
 * What can be exchanged for what, in the order in which the form offers it. The form also lists
 * bKova, but only to show its balance. In some countries one sKova gives several cKova, so no chain
 * of exchanges may lead from cKova back to sKova.
 */
const PAIRS: readonly Pair<ExchangeKind>[] = [
  { from: 'sKova', to: 'lKova' },
  { from: 'sKova', to: 'cKova' },
  { from: 'gKova', to: 'cKova' },
  { from: 'gKova', to: 'zibu' },
  { from: 'lKova', to: 'sKova' },
  { from: 'aKova', to: 'sKova' },
  { from: 'rKova', to: 'sKova' },
  { from: 'cKova', to: 'gKova' },
  { from: 'zibu', to: 'gKova' },
];

/** Users without identity verification can only exchange these kinds. */
export const NON_KYC_KINDS: readonly ExchangeKind[] = ['gKova', 'cKova', 'zibu'];

/** The pairs that this kind of user can exchange. */
export const exchangePairs = (isNonKycUser: boolean): readonly Pair<ExchangeKind>[] =>
  isNonKycUser
    ? PAIRS.filter(({ from, to }) => NON_KYC_KINDS.includes(from) && NON_KYC_KINDS.includes(to))
    : PAIRS;
