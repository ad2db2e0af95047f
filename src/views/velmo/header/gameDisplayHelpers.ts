import { formatNumber } from '@/helpers/numbers';

export { characterOf as buildCharacterLook } from '@/views/velmo/tables/gameContent';

const UNITS = [
  [1_000_000_000, 'B'],
  [1_000_000, 'M'],
  [1000, 'K'],
] as const;

/** A balance in a few letters: `48.2K`. It is cut, not rounded, so it never looks too high. */
export function formatCompact(value: number): string {
  const [size, letter] = UNITS.find(([least]) => Math.abs(value) >= least) ?? [1, ''];
  return `${formatNumber(value / size, 1)}${letter}`;
}

/** An amount in full. Crumbs below a hundredth count as nothing. */
export function formatAmount(value: number): number | string {
  if (value < 0.01) return 0;
  return value > 999 ? formatNumber(value, 2) : value;
}
