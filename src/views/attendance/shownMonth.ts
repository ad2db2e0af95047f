import { STORAGE_KEYS } from '@/config/storageKeys';
import { logFailure } from '@/helpers/logFailure';
import { getItem, setItem } from '@/helpers/storageService';
import { currentMonth } from './months';

const { ATTENDANCE_CURRENT_MONTH } = STORAGE_KEYS;

/** The stamps begin with the month that the calendar showed last. */

export const keepShownMonth = (month: string): Promise<void> =>
  setItem(ATTENDANCE_CURRENT_MONTH, month).catch((error) =>
    logFailure('keeping the month on view', error),
  );

export const readShownMonth = async (): Promise<string> =>
  (await getItem(ATTENDANCE_CURRENT_MONTH).catch(() => null)) ?? currentMonth();
