import { resolveHost } from './hostLookup';

const fetching = jest.spyOn(globalThis, 'fetch');
afterEach(() => jest.useRealTimers());

test('any answer means that the host can be reached', async () => {
  fetching.mockResolvedValue(new Response('', { status: 404 }));
  await expect(resolveHost('main.example')).resolves.toBeUndefined();
  expect(fetching).toHaveBeenLastCalledWith('https://main.example/', expect.anything());
});

test('without a network or an answer the host can’t be reached', async () => {
  fetching.mockRejectedValue(new TypeError('Network request failed'));
  await expect(resolveHost('main.example')).rejects.toThrow('Network request failed');

  jest.useFakeTimers();
  fetching.mockReturnValue(new Promise(() => {}));
  const silent = expect(resolveHost('main.example')).rejects.toThrow('No answer in time');
  jest.runAllTimers();
  await silent;
  expect(fetching.mock.lastCall?.[1]?.signal?.aborted).toBe(true);
});
