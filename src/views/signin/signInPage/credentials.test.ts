import { LOGIN_TYPE_KEY, makeCredentials } from './credentials';

const password = (text: string) => ({ type: 'password', password: text }) as const;
const key = (privateKey: string) => ({ type: LOGIN_TYPE_KEY, privateKey }) as const;

test.each([
  [
    'a-l i_ce',
    password('secret 12'),
    { userId: 'alice', pass: 'secret 12', loginType: 'password' },
  ],
  ['Alice', key('0O Il5Kd3'), { userId: 'Alice', privateKey: '5Kd3' }],
])('wrong characters in %j are left out, but not in a password', (id, proof, credentials) => {
  expect(makeCredentials(id, proof, 'push')).toEqual({
    credentials: { ...credentials, fcmToken: 'push', appVersion: expect.any(String) },
  });
});

test.each([
  ['- _', password('short'), 'Enter_ID'],
  ['al', password('short'), 'Please_Enter_ID_Corectly'],
  ['alice', password('short'), 'invvalid_pass'],
  ['alice', key('0OIl'), 'Invalid_Private_Key'],
])('%j with %j is refused as %s', (id, proof, error) => {
  expect(makeCredentials(id, proof, 'push')).toEqual({ error });
});
