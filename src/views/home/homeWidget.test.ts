import type { UserRecord } from '@/api/contract/records';
import { HOUR_MS } from '@/rules/dates';
import { homeWidget } from './homeWidget';

const NOW = Date.parse('2024-03-04T12:00:00Z');
const user: Partial<UserRecord> = { created: NOW - 12 * HOUR_MS, isKycDirect: 0, kycAdCount: 3 };
const usual = { now: NOW, jewelsWanted: 3, isOff: false };

test.each<[string, Partial<UserRecord>, Partial<typeof usual>, string | undefined]>([
  ['a user with enough jewels', {}, {}, 'jewels'],
  ['one with too few', { kycAdCount: 2 }, {}, undefined],
  ['one for whom no number is stored', {}, { jewelsWanted: Number.NaN }, undefined],
  ['one of a high class', { class: 19 }, {}, undefined],
  ['one who can’t collect jewels now', {}, { isOff: true }, undefined],
  ['one who waits, with any number of jewels', { isKycDirect: 1, kycAdCount: 0 }, {}, 'waiting'],
  ['one who has never started', { isKycDirect: undefined }, {}, undefined],
  ['one who is verified, with any number of jewels', { verified: true }, {}, undefined],
  ['a new user', { created: NOW - 11 * HOUR_MS }, {}, undefined],
  ['one whose age is unknown', { created: undefined }, {}, undefined],
])('%s sees the right widget', (_, fields, circumstances, expected) => {
  expect(homeWidget({ ...user, ...fields }, { ...usual, ...circumstances })).toBe(expected);
});
