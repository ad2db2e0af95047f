import type { TrelpingRecord } from '@/database/userSchemas';
import { i18n } from '@/locales/i18n';
import { DAY_MS } from '@/rules/dates';
import { requestButton } from './requestButton';

/** Four o’clock in the morning in Los Angeles, whose time the label has. */
const NOW = Date.UTC(2026, 11, 31, 12);

const asked = (daysAgo: number, fields: Partial<TrelpingRecord> = {}): TrelpingRecord => ({
  id: 1,
  munber: 1,
  type: 0,
  createdTimestamp: NOW - daysAgo * DAY_MS,
  trelpingTimestamp: 0,
  endTimestamp: 0,
  processing: false,
  amount: 0,
  coinTxHash: null,
  lock: false,
  assignNum: 1,
  errorMemo: null,
  ...fields,
});
const done = (at: number) => asked(30, { trelpingTimestamp: at, endTimestamp: at });
const failed = (daysAgo: number) => asked(daysAgo, { endTimestamp: NOW - 1, errorMemo: 'Busy' });

const OPEN = { isOpen: true, label: 'Request Trelping' };
const closed = (label: string) => ({ isOpen: false, label });

test.each([
  ['the first, for a verified user', undefined, { verified: true, class: 0 }, OPEN],
  ['the first, for a user with a class', undefined, { class: 1 }, OPEN],
  ['the first, for anybody else', undefined, { class: 0 }, closed('Request Trelping')],
  ['while one is under way', asked(40), { verified: true }, closed('Processing')],
  ['a week after the last', done(NOW - 7 * DAY_MS - 1), {}, OPEN],
  ['just before that', done(NOW - 7 * DAY_MS), {}, closed('Trelping: 12-31 04:00')],
  ['a day after a failed one', failed(1), {}, OPEN],
  ['just after a failed one', failed(0.5), {}, closed('Trelping: 12-31 16:00')],
])('%s', (_, newest, user, button) => {
  expect(requestButton(i18n.t, newest, user, NOW)).toEqual(button);
});
