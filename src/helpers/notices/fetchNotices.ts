import { type NoticeAnswer, noticePath } from '@/api/contract/notices';
import { NOTICE_API_URL } from '@/config/appConfig';
import { type NoticeRow, type NoticeSchema, noticeRepository } from '@/database';
import { logFailure } from '../logFailure';
import { toNoticeRow } from './noticeRows';

export interface NoticeFetchResult {
  /** False only when something failed; a service that refuses leaves us the stored notices. */
  success: boolean;
  /** Whether the service has sent any notice. */
  hasNotice: boolean;
  notices: NoticeRow[];
  error?: unknown;
}

async function askService(language: string, storedCount: number): Promise<NoticeAnswer | null> {
  const response = await fetch(NOTICE_API_URL + noticePath(language, storedCount));
  if (!response.ok) throw new Error(`The service answered ${response.status}.`);
  return response.json();
}

const reversed = <T>(list: readonly T[]): T[] => [...list].reverse();

/** Brings the notices in one language into the phone, and gives all that there are to show. */
export async function fetchNotices(
  schemaName: NoticeSchema | undefined,
  language = 'en',
  _debugLabel?: string,
): Promise<NoticeFetchResult> {
  try {
    const stored = [...((await noticeRepository.getByLanguage(schemaName, language)) ?? [])];
    const answer = await askService(language, stored.length);
    if (answer?.success !== true) return { success: true, hasNotice: false, notices: stored };

    // The service names the newest first, the table keeps the oldest first. Every row is made before
    // anything is deleted: a broken answer must not cost the stored notices.
    const sent = answer.reset || Array.isArray(answer.data) ? answer.data : [];
    const rows = sent.map((notice) => toNoticeRow(notice, language));
    const known = answer.reset ? [] : stored;
    const isNew = (row: NoticeRow) => !known.some(({ timestamp }) => timestamp === row.timestamp);
    const newRows = reversed(rows).filter(isNew);

    if (answer.reset) await noticeRepository.deleteAll(schemaName);
    if (newRows.length > 0) await noticeRepository.createMany(schemaName, newRows);
    return {
      success: true,
      hasNotice: rows.length > 0,
      notices: [...rows, ...reversed(known)],
    };
  } catch (error) {
    logFailure('notices', error);
    return { success: false, hasNotice: false, notices: [], error };
  }
}
