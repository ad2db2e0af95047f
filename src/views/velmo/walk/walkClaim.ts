import { gameEnvelope } from '@/api/game/gameEnvelope';
import { STEPS_PER_SECTION } from '@/config/game/walk';
import { STORAGE_KEYS } from '@/config/storageKeys';
import { derivePairKey } from '@/helpers/keys/hashHelpers';
import {
  checkStepDay,
  getStepSummary,
  getWalkSections,
  saveLastSteps,
  setOpenAppSteps,
  setRunSteps,
  setTotalSteps,
} from '@/helpers/steps/stepStore';
import { getItem, setItem, setLocalBoolean } from '@/helpers/storage/storageService';
import { serviceNow } from '@/helpers/time/serviceClock';
import { startOfDay } from '@/rules/dates';

const { WALK_CLAIM_FLAG, WALK_CLAIM_PENDING } = STORAGE_KEYS;

/** Stores a reading of the step counter, and gives the steps of today that aren't claimed yet. */
export async function countSteps(reading: number): Promise<number> {
  await checkStepDay(reading);
  const { saveTotalSteps, newStepFromStart } = await getStepSummary(reading);
  await Promise.all([setRunSteps(newStepFromStart), saveLastSteps(reading)]);
  return saveTotalSteps + newStepFromStart;
}

export async function isClaimable(steps: number): Promise<boolean> {
  if (steps < STEPS_PER_SECTION || !(await getWalkSections()).includes(0)) return false;
  if ((await getItem(WALK_CLAIM_FLAG)) !== '1') await setItem(WALK_CLAIM_FLAG, 1);
  return true;
}

/**
 * The time of the claim is also its key. A claim of today that got no answer keeps its key, so that
 * the service doesn't pay for the same steps twice.
 */
async function claimKey(): Promise<number> {
  const now = serviceNow();
  const unanswered = Number(await getItem(WALK_CLAIM_PENDING));
  if (startOfDay(unanswered) === startOfDay(now)) return unanswered;
  await setItem(WALK_CLAIM_PENDING, now);
  return now;
}

export interface WalkClaimPayload {
  userId: string;
  token: string;
  otpKey: string;
  key: number;
  walkArr: number[];
}

/** The request for the next reward, encrypted. */
export async function walkClaim({ userId, token }: Pick<WalkClaimPayload, 'userId' | 'token'>) {
  const sections = await getWalkSections();
  const next = sections.indexOf(0);
  const walkArr = sections.map((steps, at) => (at === next ? STEPS_PER_SECTION : steps));
  const key = await claimKey();
  const otpKey = await derivePairKey(userId, key);
  return gameEnvelope<WalkClaimPayload>({ userId, token, otpKey, key, walkArr });
}

/** The service has answered the claim, so the next one is a new one. */
export const endClaim = () =>
  Promise.all([setItem(WALK_CLAIM_FLAG, 0), setLocalBoolean(WALK_CLAIM_PENDING, false)]);

/** After a reward, counting begins anew from this reading. */
export const restartSteps = (reading: number) =>
  Promise.all([setTotalSteps(0), setRunSteps(0), setOpenAppSteps(reading)]);
