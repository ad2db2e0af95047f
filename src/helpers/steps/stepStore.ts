import { SECTIONS_PER_DAY, STEPS_PER_SECTION } from '@/config/game/walk';
import { STORAGE_KEYS_ALT as KEYS } from '@/config/storageKeys';
import { stepCounter } from '@/platform/stepCounter';
import { logFailure } from '../logFailure';
import { getItem, setItem } from '../storage/storageService';
import { nonNegative, toNumber } from './safeNumbers';

/**
 * The steps of the day, as this phone has counted and stored them. The user can claim them in 24
 * sections of 500 steps.
 */

/** For each section of the day 500 if it has been claimed, else 0. */
export type WalkSections = readonly number[];

/** Marks these calls, so that the storage log leaves them out: a widget makes them every few seconds. */
const DEBUG = 'steps';

const sectionsOf = (claimed: number): WalkSections =>
  Array.from({ length: SECTIONS_PER_DAY }, (_, at) => (at < claimed ? STEPS_PER_SECTION : 0));

export const saveWalkSections = (sections?: WalkSections): Promise<void> =>
  setItem(KEYS.WALK_SECTIONS, Array.isArray(sections) ? sections : sectionsOf(0));

export async function getWalkSections(): Promise<WalkSections> {
  try {
    const stored = await getItem(KEYS.WALK_SECTIONS, DEBUG);
    return stored ? JSON.parse(stored) : sectionsOf(0);
  } catch (error) {
    logFailure('reading the claimed steps', error);
    return sectionsOf(0);
  }
}

/** Follows the service's count of the day's claims. On a new day it is 0, and all sections are empty. */
export async function syncWalkSections(claimed = 0): Promise<WalkSections> {
  const sections = sectionsOf(claimed);
  await saveWalkSections(sections);
  return sections;
}

const countSetter = (key: string) => (steps: number) => setItem(key, nonNegative(steps), DEBUG);
const timeSetter = (key: string) => (ms: number) => setItem(key, ms, DEBUG);
const getter = (key: string) => () => getItem(key, DEBUG);

/** What earlier runs of the app have counted today. */
export const setTotalSteps = countSetter(KEYS.TOTAL_STEPS);
export const getTotalSteps = getter(KEYS.TOTAL_STEPS);
/** What this run of the app has counted. */
export const setRunSteps = countSetter(KEYS.RUN_STEPS);
export const getRunSteps = getter(KEYS.RUN_STEPS);
/** The reading of the step counter from which this run counts. */
export const setOpenAppSteps = countSetter(KEYS.OPEN_APP_STEPS);

export const setDayCheckDate = timeSetter(KEYS.DAY_CHECK_TIME);
export const getDayCheckDate = getter(KEYS.DAY_CHECK_TIME);
export const setResetDate = timeSetter(KEYS.RESET_TIME);
export const getResetDate = getter(KEYS.RESET_TIME);

/** Starts a new day of steps. The sections follow the service's count instead. */
export function resetStepDay(reading: number) {
  console.log('[steps] a new day begins at', reading);
  const now = Date.now();
  return Promise.all([
    setResetDate(now),
    setDayCheckDate(now),
    setOpenAppSteps(reading),
    setTotalSteps(0),
    setRunSteps(0),
  ]);
}

const storedCount = (text: string | null) => (text ? nonNegative(toNumber(text)) : 0);

/** The phone's own day, since its step counter also starts anew at midnight there. */
const localDay = (ms: number) => new Date(ms).toDateString();

export async function checkStepDay(reading: number): Promise<void> {
  const checked = storedCount(await getDayCheckDate());
  if (localDay(checked) !== localDay(Date.now())) await resetStepDay(reading);
}

/** Begins to count for this run of the app, and adds what the last run has counted to the total. */
export async function startStepRun(reading: number): Promise<void> {
  console.log('[steps] counting from', reading);
  await checkStepDay(reading);
  const [run, total] = await Promise.all([getRunSteps(), getTotalSteps()]);
  await Promise.all([
    setItem(KEYS.APP_OPEN_TIME, Date.now(), DEBUG),
    setOpenAppSteps(reading),
    setTotalSteps(storedCount(run) + storedCount(total)),
    setRunSteps(0),
  ]);
}

export const saveLastSteps = (reading: number) =>
  Promise.all([
    setItem(KEYS.LAST_STEPS, reading, DEBUG),
    setItem(KEYS.LAST_STEPS_TIME, Date.now(), DEBUG),
  ]);

/** Stands for a reading that the step counter hasn't given yet. */
export const NO_READING = -1;

export interface StepSummary {
  openAppSteps: number;
  lastSteps: number;
  currentSteps: number;
  /** The date and time of `lastSteps`. */
  lastStepsTimestamp: string;
  newStepFromStart: number;
  newStepFromLast: number;
  saveTotalSteps: number;
}

export async function getStepSummary(reading: number): Promise<StepSummary> {
  const count = async (key: string) => storedCount(await getItem(key, DEBUG));
  const [openAppSteps, lastSteps, lastTime, saveTotalSteps] = await Promise.all([
    count(KEYS.OPEN_APP_STEPS),
    count(KEYS.LAST_STEPS),
    count(KEYS.LAST_STEPS_TIME),
    count(KEYS.TOTAL_STEPS),
  ]);
  const isRead = reading !== NO_READING;
  return {
    openAppSteps,
    lastSteps,
    currentSteps: isRead ? reading : lastSteps,
    lastStepsTimestamp: new Date(lastTime).toLocaleString(),
    newStepFromStart: isRead ? reading - openAppSteps : 0,
    newStepFromLast: isRead ? reading - lastSteps : 0,
    saveTotalSteps,
  };
}

/** Asks the step counter itself. Times are in ms. */
export const queryStepsBetween = stepCounter.queryPedometerDataBetweenDatesAsync;
