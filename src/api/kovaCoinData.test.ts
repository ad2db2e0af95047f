/*
 * Checks when `getKovaCoinData` reads the phone's copy and when it fetches anew. The steps build
 * on each other through the stored record and its mark, so their order matters.
 */
import { STORAGE_KEYS } from '@/config/storageKeys';
import { realmUpsert } from '@/database/realmStore';
import { keyValueStore } from '@/helpers/storage/keyValueStore';
import { getKovaCoinData } from './kovaCoinData';

const { COIN_DATA_CACHED } = STORAGE_KEYS;

const ask = jest.spyOn(globalThis, 'fetch');
jest.spyOn(console, 'log').mockImplementation();

test('the coin data is fetched once, and again when the stored one is damaged or not marked', async () => {
  const answer = { success: true, data: { me: { start: 1 }, witness: [] } };
  const answerOnce = () => ask.mockResolvedValueOnce(Response.json(answer));
  const get = () => getKovaCoinData('anna', 'token', COIN_DATA_CACHED, 'KOVA_SCHEMA');
  ask.mockRejectedValueOnce(new Error('No connection'));
  // A failure stores nothing, so the next call asks again.
  expect(await get()).toBeNull();
  answerOnce();
  expect(await get()).toEqual(answer);
  expect(await get()).toEqual(answer);
  // The failed request and the first good one. The third call was served from the phone.
  expect(ask).toHaveBeenCalledTimes(2);

  // Overwrites the record with JSON that is cut off, while the mark stays.
  await realmUpsert('KOVA_SCHEMA', { id: 1, data: '{"success":tr' });
  answerOnce();
  expect(await get()).toEqual(answer);
  expect(ask).toHaveBeenCalledTimes(3);

  // Now the record is whole, but without the mark it doesn't count.
  await keyValueStore.remove(COIN_DATA_CACHED);
  answerOnce();
  expect(await get()).toEqual(answer);
  expect(ask).toHaveBeenCalledTimes(4);
});
