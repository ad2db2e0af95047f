import type { MatchData } from '@/api/contract/gameRecords';

/**
 * The timeline of a fight on the screen. The service has decided the fight before it begins here, and
 * nothing in it waits for a request.
 */
export interface FightStep {
  /** Both fighters meet, then come the rounds, then the result, which fades once it is closed. */
  stage: 'meeting' | 'rounds' | 'result' | 'over';
  /** How many rounds are shown, and how many of these with their outcome. */
  announced: number;
  decided: number;
}

export const FIRST_STEP: FightStep = { stage: 'meeting', announced: 0, decided: 0 };

export const ROUNDS = 3;

/** Where a fight begins for players who want less motion: all its rounds are over. */
export const STILL_STEP: FightStep = { stage: 'rounds', announced: ROUNDS, decided: ROUNDS };

/** In ms. The result stays until the player closes it, which is what `null` means. */
export function durationOf({ stage, announced, decided }: FightStep): number | null {
  if (stage === 'meeting') return 2000;
  if (stage !== 'rounds') return null;
  if (decided < announced) return 800;
  return decided === ROUNDS ? 3000 : 1000;
}

export function nextStep(step: FightStep): FightStep {
  const { stage, announced, decided } = step;
  if (stage === 'meeting') return { ...step, stage: 'rounds' };
  if (decided < announced) return { ...step, decided: announced };
  if (announced < ROUNDS) return { ...step, announced: announced + 1 };
  return { ...step, stage: 'result' };
}

/**
 * How the player stands in a round, in per cent, from the strengths of both. At 50 they are even. One
 * who is far ahead or behind still leaves the other a little.
 */
export function standingOf(own: number, rivals: number): number {
  const standing = own - rivals + 50;
  if (standing > 100) return 95;
  return standing < 0 ? 5 : standing;
}

/** An even round counts for the player. */
export const isRoundWon = (standing: number): boolean => standing >= 50;

export const roundsWon = ({ user, opponent }: MatchData['result']['rounds']): number =>
  user.filter((own, at) => isRoundWon(standingOf(own, opponent[at] ?? 0))).length;
