import { i18n } from './i18n';
import { messageText } from './messages';

it.each([
  'Error:bad',
  'https://velmora.example/help.html?a=1',
  'Wait. Then try again: {{seconds}} s',
  'You paid $t(Home)',
  'Validate_pw',
  '',
])('shows the message "%s" as the service wrote it', (message) => {
  expect(messageText(i18n.t, message)).toBe(message);
});

it.each([
  ['Not_Found_Land', 'Please choose land!'],
  ['Validate_pw.not_match', 'Password does not match'],
  ['date_of_birth.', 'date of birth.'],
])('translates the message "%s", which is a key', (key, text) => {
  expect(messageText(i18n.t, key)).toBe(text);
});
