import { STORAGE_KEYS } from '@/config/storageKeys';
import { realmGetAll, realmUpsert } from '@/database';
import { keyValueStore } from '@/helpers/keyValueStore';
import { latestList } from './latestList';

const SCHEMA = 'INVITED_LIST_SCHEMA';
const entry = { amount: 1, start: 1, verified: true, stopped: false };
const STORED = [{ ...entry, userId: 'stored' }];
const ANSWERED = [{ ...entry, userId: 'answered' }];

test.each([
  { stored: undefined, answer: undefined, refreshed: false, shows: undefined },
  { stored: undefined, answer: ANSWERED, refreshed: false, shows: ANSWERED },
  { stored: STORED, answer: ANSWERED, refreshed: false, shows: STORED },
  { stored: STORED, answer: ANSWERED, refreshed: true, shows: ANSWERED },
  { stored: STORED, answer: [], refreshed: true, shows: [] },
  { stored: STORED, answer: undefined, refreshed: true, shows: STORED },
  { stored: 'damaged', answer: ANSWERED, refreshed: false, shows: ANSWERED },
])('shows the right list: %j', async ({ stored, answer, refreshed, shows }) => {
  const data = typeof stored === 'string' ? stored : JSON.stringify(stored ?? null);
  await realmUpsert(SCHEMA, { id: 1, data });
  const stampKey = STORAGE_KEYS.LAST_INVITED_LIST_RELOAD;
  if (refreshed) await keyValueStore.set(stampKey, '1');
  else await keyValueStore.remove(stampKey);

  expect(await latestList(SCHEMA, answer)).toEqual(shows);
  const [row] = (await realmGetAll(SCHEMA)) ?? [];
  // What shows is also there in the next run of the app.
  if (shows) expect(JSON.parse(row?.data ?? '')).toEqual(shows);
});
