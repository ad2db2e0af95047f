import { type ExchangeKind, exchangePairs, NON_KYC_KINDS, type Pair } from '@/rules/exchangePairs';

/** What the two lists of the form offer. */

/** bKova can't be exchanged. Users choose it to see its balance beside that of sKova. */
export const SHOWN_ONLY = 'bKova';

const FROM_KINDS: readonly ExchangeKind[] = [
  'sKova',
  'gKova',
  'lKova',
  'aKova',
  'rKova',
  SHOWN_ONLY,
  'cKova',
  'zibu',
];

export const fromKinds = (isNonKycUser: boolean): readonly ExchangeKind[] =>
  isNonKycUser ? NON_KYC_KINDS : FROM_KINDS;

/** What this kind can be exchanged for. The form takes the first until the user chooses another. */
export function allowedToKinds(from: ExchangeKind, isNonKycUser: boolean): readonly ExchangeKind[] {
  if (from === SHOWN_ONLY) return ['sKova'];
  return exchangePairs(isNonKycUser)
    .filter((pair) => pair.from === from)
    .map(({ to }) => to);
}

export const initialPair = (isNonKycUser: boolean): Pair<ExchangeKind> =>
  isNonKycUser ? { from: 'cKova', to: 'gKova' } : { from: 'sKova', to: 'lKova' };
