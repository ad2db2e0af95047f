import { tokenizingApi } from './tokenizingApi';

test('the history is asked for a second after the call, when a new request stands in it', async () => {
  jest.useFakeTimers();
  const ask = jest.spyOn(globalThis, 'fetch').mockImplementation(async () => {
    return Response.json({ success: true, data: { rows: [] } });
  });
  const rows = tokenizingApi.fetchTokenizingHistory('KOVA', { userId: 'anna1', token: 'pass' });
  await jest.advanceTimersByTimeAsync(999);
  expect(ask).not.toHaveBeenCalled();
  await jest.advanceTimersByTimeAsync(1);
  expect(await rows).toEqual([]);
});
