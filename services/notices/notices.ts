import type { ServiceNotice } from '@/api/contract/notices';
import { NOTICE_TEXTS } from './texts';

/** The notices, the newest first, and when each was written. A phone recognises it by this time. */
const WRITTEN = [
  ['welcome', Date.UTC(2026, 5, 8, 9)],
  ['key', Date.UTC(2026, 4, 18, 9)],
  ['friends', Date.UTC(2026, 3, 2, 9)],
] as const;

/** What users are told, by language. A map, because in an object a request could also find `constructor`. */
export const NOTICES: ReadonlyMap<string, readonly ServiceNotice[]> = new Map(
  Object.entries(NOTICE_TEXTS).map(([language, texts]) => [
    language,
    WRITTEN.map(([name, timestamp]) => {
      const [title, content] = texts[name];
      return { timestamp, title, content };
    }),
  ]),
);
