import { downloadForOneFee } from './downloadForOneFee';

test('all tries to download a history have one key, until its rows are stored', async () => {
  const keys: string[] = [];
  const tryOnce = (coin: string, end: () => Promise<boolean>) =>
    downloadForOneFee(coin, (key) => {
      keys.push(key);
      return end();
    });
  let now = 1;
  jest.spyOn(Date, 'now').mockImplementation(() => now++);

  await expect(tryOnce('sKova', () => Promise.reject(new Error('Lost')))).rejects.toThrow('Lost');
  await tryOnce('cKova', async () => false);
  expect(await tryOnce('sKova', async () => true)).toBe(true);
  await tryOnce('sKova', async () => true);
  await tryOnce('cKova', async () => true);
  const [first, other, again, next, otherAgain] = keys;
  expect([again, otherAgain]).toEqual([first, other]);
  expect(new Set([first, other, next]).size).toBe(3);
});
