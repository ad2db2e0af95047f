import { forgetPendingRequests, send } from './http';

const ask = jest.spyOn(globalThis, 'fetch');

const ADDRESS = 'https://main.example/score';

test.each([
  [
    'the page of a network in between',
    new Response('<html>Sign in to the Wi-Fi</html>'),
    undefined,
  ],
  [
    'a failure that is no JSON',
    new Response('<html>Bad gateway</html>', { status: 502 }),
    { status: 502, data: { success: false, message: '' } },
  ],
])('%s is no answer to take for one', async (_, said, response) => {
  ask.mockResolvedValueOnce(said);
  const failure = await send(ADDRESS).catch((error) => error);
  expect(failure.response).toEqual(response && expect.objectContaining(response));
});

test('a change of user forgets what was asked for the last one, and nothing else', async () => {
  ask.mockImplementation(async () => Response.json({ success: true }));
  const personal = send(ADDRESS, { userId: 'alice' });
  const encrypted = send(ADDRESS, { app: 'velmora', data: 'cipher text' });
  const common = send(ADDRESS, { version: 1 });
  forgetPendingRequests();
  await expect(personal).rejects.toMatchObject({ response: undefined });
  await expect(encrypted).rejects.toMatchObject({ response: undefined });
  await expect(common).resolves.toMatchObject({ status: 200 });
});

test('nobody waits for ever, but a long upload may take its time', async () => {
  jest.useFakeTimers();
  ask.mockImplementation(
    (_, options) =>
      new Promise((_, reject) => {
        options?.signal?.addEventListener('abort', () => reject(new Error('Aborted')));
      }),
  );
  const ended: string[] = [];
  send(ADDRESS, { userId: 'alice' }).catch(() => ended.push('short'));
  send(ADDRESS, { photo: 'A'.repeat(2_000_000) }).catch(() => ended.push('long'));
  await jest.advanceTimersByTimeAsync(29_000);
  expect(ended).toEqual([]);
  await jest.advanceTimersByTimeAsync(2_000);
  expect(ended).toEqual(['short']);
  await jest.advanceTimersByTimeAsync(120_000);
  expect(ended).toEqual(['short', 'long']);
  jest.useRealTimers();
});
