import { isRefusal } from './failures';
import { RequestError } from './http';

const refused = (status: number, message: string) =>
  new RequestError('refused', { status, data: { success: false, message } });

test.each([
  ['a status 409 with a message', refused(409, 'Taken'), true],
  ['a refusal with status 200', refused(200, 'Taken'), true],
  ['a status 403 without a message, from a Wi-Fi network for example', refused(403, ''), false],
  ['an ended session', refused(401, 'Token'), false],
  ['too many tries', refused(429, 'Later'), false],
  ['an error of the service', refused(503, 'Out of order'), false],
  ['a request without an answer', new RequestError('No answer'), false],
])('%s means that the same input would be refused again: %s', (_, error, expected) => {
  expect(isRefusal(error)).toBe(expected);
});
