import { type NoticeAnswer, noticePath } from '@/api/contract/notices';
import { currentSession } from '@/api/http';
import { NOTICE_API_URL } from '@/config/appConfig';
import { STORAGE_KEYS } from '@/config/storageKeys';
import { DONE_MARK } from '@/config/textConstants';
import { type NoticeRow, type NoticeSchema, noticeRepository } from '@/database';
import { logFailure } from '@/helpers/logFailure';
import { keyValueStore } from '@/helpers/storage/keyValueStore';
import { abortOnTimeout } from '@/helpers/time/timeout';
import { toNoticeRow } from './noticeRows';

interface NoticeFetchResult {
  /** False only after an error. If the service refuses, the stored notices are shown. */
  success: boolean;
  /** Whether the service's answer contained a notice, or the user has yet to see one from before. */
  hasNotice: boolean;
  notices: NoticeRow[];
  error?: unknown;
}

const { UNSEEN_NOTICES } = STORAGE_KEYS;
const TIMEOUT_MS = 30_000;

const askService = (language: string, storedCount: number): Promise<NoticeAnswer | null> =>
  abortOnTimeout(TIMEOUT_MS, async (signal) => {
    const response = await fetch(NOTICE_API_URL + noticePath(language, storedCount), { signal });
    if (!response.ok) throw new Error(`The service answered ${response.status}.`);
    const body = await response.text();
    return body ? JSON.parse(body) : null;
  });

const reversed = <T>(list: readonly T[]): T[] => [...list].reverse();

async function fetchAndStore(
  schemaName: NoticeSchema | undefined,
  language: string,
): Promise<NoticeFetchResult> {
  const askedIn = currentSession();
  try {
    const stored = [...((await noticeRepository.getByLanguage(schemaName, language)) ?? [])];
    const answer = await askService(language, stored.length);
    // The service has left out what the last user had stored already, and the next one would never get that.
    if (askedIn !== currentSession()) throw new Error('The session has ended');
    if (answer?.success !== true) return { success: true, hasNotice: false, notices: stored };

    if (answer.reset && !Array.isArray(answer.data)) throw new Error('A reset without notices');

    // The service lists the newest first, the table the oldest first. All rows are made before
    // anything is deleted, so that a broken answer throws while the stored notices are still there.
    const sent = Array.isArray(answer.data) ? answer.data : [];
    const rows = sent.map((notice) => toNoticeRow(notice, language));
    const known = answer.reset ? [] : stored;
    const isNew = (row: NoticeRow) => !known.some(({ timestamp }) => timestamp === row.timestamp);
    const newRows = reversed(rows).filter(isNew);

    if (answer.reset) await noticeRepository.deleteAll(schemaName);
    const wasSeen = !(await keyValueStore.get(UNSEEN_NOTICES));
    if (newRows.length > 0) {
      await keyValueStore.set(UNSEEN_NOTICES, DONE_MARK);
      await noticeRepository.createMany(schemaName, newRows);
    }
    return {
      success: true,
      hasNotice: rows.length > 0 || !wasSeen,
      notices: [...rows, ...reversed(known)],
    };
  } catch (error) {
    logFailure('notices', error);
    return { success: false, hasNotice: false, notices: [], error };
  }
}

/**
 * Call this once the user has the notices in front of them. Until then each fetch counts them as new: the app may
 * have been closed while another window was open.
 */
export const markNoticesSeen = (): Promise<void> =>
  keyValueStore
    .remove(UNSEEN_NOTICES)
    .catch((error) => logFailure('noting that notices were seen', error));

const inFlight = new Map<string, Promise<NoticeFetchResult>>();

/**
 * Fetches and stores new notices in one language, and gives all notices to show. Pages that ask at the same
 * time share one request: stored twice, its answer would raise the count of stored notices, from which the
 * service sees which ones are new, and it would skip the next ones.
 */
export function fetchNotices(
  schemaName: NoticeSchema | undefined,
  language = 'en',
  _debugLabel?: string,
): Promise<NoticeFetchResult> {
  const key = `${currentSession()} ${schemaName} ${language}`;
  const fetching =
    inFlight.get(key) ??
    fetchAndStore(schemaName, language).finally(() => {
      inFlight.delete(key);
    });
  inFlight.set(key, fetching);
  return fetching;
}
