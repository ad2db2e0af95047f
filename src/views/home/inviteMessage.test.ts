import { buildInviteMessage } from './inviteMessage';

const invitation = (language: string) => buildInviteMessage(language, 'anna1', 'https://q.example');

test('every wording has the code once by itself and once at the end of the link', () => {
  const languages = ['en', 'ko', 'vi', 'zh', 'id', 'es'];
  const messages = languages.map((language) => invitation(language).message);
  expect(new Set(messages).size).toBe(languages.length);
  for (const message of messages) {
    expect(message).toMatch(/[^/]anna1[^/].*https:\/\/q\.example\/anna1\n/);
    expect(message.match(/anna1/g)).toHaveLength(2);
  }
});

test.each(['zh_TW', 'KO', 'fr', ''])('the language %j gets the English wording', (language) => {
  expect(invitation(language)).toEqual(invitation('en'));
});
