import { useEffect, useState } from 'react';
import { STORAGE_KEYS } from '@/config/storageKeys';
import { DONE_MARK } from '@/config/textConstants';
import { logFailure } from '@/helpers/logFailure';
import { getItem, setItem } from '@/helpers/storage/storageService';

const { TRELPING_INFO_SEEN } = STORAGE_KEYS;

async function markInfoSeen(): Promise<boolean> {
  const isSeen = Boolean(await getItem(TRELPING_INFO_SEEN));
  if (!isSeen) await setItem(TRELPING_INFO_SEEN, DONE_MARK);
  return isSeen;
}

/** Whether nobody has opened the page on this phone before. */
export function useFirstVisit(): boolean {
  const [isFirst, setIsFirst] = useState(false);
  useEffect(() => {
    markInfoSeen().then(
      (isSeen) => setIsFirst(!isSeen),
      (error) => logFailure('marking the first visit', error),
    );
  }, []);
  return isFirst;
}
