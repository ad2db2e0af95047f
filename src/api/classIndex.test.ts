/*
 * Checks against a mocked `fetch` that `fetchAPIClass` passes on the index, and that a lost
 * connection resolves with a text instead of rejecting.
 */
import { fetchAPIClass } from './classIndex';

const ask = jest.spyOn(globalThis, 'fetch');

test('the request for the class gives the class, or the reason why it failed', async () => {
  ask.mockResolvedValueOnce(Response.json({ success: true, index: 2 }));
  expect(await fetchAPIClass('anna', 'token')).toEqual({ success: true, index: 2 });
  ask.mockRejectedValueOnce(new Error('No connection'));
  expect(await fetchAPIClass('anna', 'token')).toEqual({ success: false, e: expect.any(String) });
});
