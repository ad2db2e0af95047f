import { realmGetAll, realmUpsert } from '@/database';
import { latestList } from './latestList';

const SCHEMA = 'INVITED_LIST_SCHEMA';
const entry = { amount: 1, start: 1, verified: true, stopped: false };
const STORED = [{ ...entry, userId: 'stored' }];
const ANSWERED = [{ ...entry, userId: 'answered' }];

test.each([
  { stored: undefined, answer: undefined, shows: undefined },
  { stored: undefined, answer: ANSWERED, shows: ANSWERED },
  { stored: STORED, answer: ANSWERED, shows: ANSWERED },
  { stored: STORED, answer: [], shows: [] },
  { stored: STORED, answer: undefined, shows: STORED },
  { stored: 'damaged', answer: undefined, shows: undefined },
])('shows the right list: %j', async ({ stored, answer, shows }) => {
  const data = typeof stored === 'string' ? stored : JSON.stringify(stored ?? null);
  await realmUpsert(SCHEMA, { id: 1, data });
  expect(await latestList(SCHEMA, answer)).toEqual(shows);
  const [row] = (await realmGetAll(SCHEMA)) ?? [];
  // What shows is also there in the next run of the app.
  if (shows) expect(JSON.parse(row?.data ?? '')).toEqual(shows);
});
