import { exactSum } from './exactSum';

const CAP_WITHOUT_LEVEL = 50_000;
const CAP_OF_FIRST_LEVEL = 500_000;
const CAP_PER_FURTHER_LEVEL = 200_000;

/** How much a user of this level can still send this year. */
export function getMaxInfo(amountUsed: number, level?: unknown): { maxTransfer: number } {
  const reached = Number(level);
  const cap =
    reached >= 1 ? CAP_OF_FIRST_LEVEL + CAP_PER_FURTHER_LEVEL * (reached - 1) : CAP_WITHOUT_LEVEL;
  return { maxTransfer: exactSum(cap, -amountUsed) };
}
