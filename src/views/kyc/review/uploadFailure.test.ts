import { RequestError } from '@/api/http';
import { i18n } from '@/locales/i18n';
import { uploadFailure } from './uploadFailure';

const answered = (status: number, message = '', isForeign = false) =>
  new RequestError('', { status, data: { success: false, message }, isForeign });

test.each([
  ['nobody answers', new RequestError(''), /network/],
  ['a network asks for a sign-in of its own', answered(403, '', true), /network/],
  ['a photo is too large for a server on the way', answered(413), /^Image Size is Too Large$/],
  ['the service refuses them', answered(200, 'No face'), /^Upload image failed!/],
  ['the service is down', answered(503, 'Out of order.'), /^503 Out of order\.$/],
  ['it is down and says nothing', answered(502), /^502 Errors, contact admin/],
])('when %s, the user is told', (_, error, text) => {
  expect(uploadFailure(i18n.t, error)).toMatch(text);
});
