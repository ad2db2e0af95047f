import { phoneSignInRoutes } from '@/api/contract/phoneRoutes';
import { APP_NAMES, signInRoutes } from '@/api/contract/signInRoutes';
import { SERVICE_PATHS } from '@/config/servicePaths';
import { demoState } from '../demo/state';
import { phoneHash } from '../phone/phoneHash';
import { services } from '../start';
import { buildServer } from './server';
import { openStateStore } from './stateStore';

jest.mock('node:os', () => ({
  ...jest.requireActual('node:os'),
  networkInterfaces: () => ({
    wifi: [
      { family: 'IPv4', address: '192.0.2.20' },
      { family: 'IPv6', address: 'fe80::20' },
    ],
  }),
}));

const NOW = Date.UTC(2026, 2, 4, 12);
const THIS_MACHINE = '127.0.0.1';
const OWNER = '198.51.100.7';
const ATTACKER = '203.0.113.66';

/** Services without a connection, so that a test can choose the host's name and who asks. */
async function build(hostname?: string) {
  const state = demoState(NOW);
  const { alice } = state.accounts;
  if (alice) alice.phone = { hash: phoneHash('+49151'), isConfirmed: false };
  const store = await openStateStore(state);
  const app = buildServer({ services, store, now: NOW, hostname, testControls: true });
  const ask = (url: string, from: string, body?: string) =>
    app.request(url, body ? { method: 'POST', body } : {}, {
      incoming: { socket: { remoteAddress: from } },
    });
  return {
    ask,
    /** Lets a second pass for the services. */
    pass: () => ask('/test/clock', OWNER, JSON.stringify({ forward: 1000 })),
    outbox: () => store.read().outbox,
    get: (url: string, from = THIS_MACHINE) => ask(url, from),
    /** Presses a button of the sent messages, as the browser does for a page from the origin. */
    pressButton: async (host: string, from: string, origin: string) => {
      const request = {
        method: 'POST',
        headers: { Origin: origin, 'X-Forwarded-For': THIS_MACHINE },
      };
      const connection = { incoming: { socket: { remoteAddress: from } } };
      return (await app.request(`http://${host}/outbox/carry-out`, request, connection)).status;
    },
    post: async (from: string, route: { path: string }, body: object) => {
      const answer = await ask(SERVICE_PATHS.main + route.path, from, JSON.stringify(body));
      return { status: answer.status, message: (await answer.json()).message };
    },
  };
}

test.each([
  [200, 'localhost:8080', undefined],
  [200, '127.0.0.1', undefined],
  [200, '10.0.2.2:8080', undefined],
  [403, 'other-site.example', undefined],
  [403, 'localhost.other-site.example', undefined],
  [403, '192.0.2.20:8080', undefined],
  [200, '192.0.2.20:8080', '0.0.0.0'],
  [200, '[fe80::20]:8080', '0.0.0.0'],
  [200, 'my-laptop:8080', 'My-Laptop'],
  [403, '192.0.2.21:8080', '0.0.0.0'],
  [403, 'other-site.example', '0.0.0.0'],
])('answers with %d where a request names %s and the setting HOST is %s', async (...row) => {
  const [status, host, hostname] = row;
  const { get } = await build(hostname);
  for (const path of ['outbox', 'api/clock']) {
    expect((await get(`http://${host}/${path}`)).status).toBe(status);
  }
});

test.each([
  [200, 303, 'localhost:8080', THIS_MACHINE, 'http://localhost:8080'],
  [200, 303, 'localhost:8080', '::1', 'http://localhost:8080'],
  [200, 303, 'localhost:8080', '::ffff:127.0.0.1', 'http://localhost:8080'],
  [200, 303, '192.0.2.20:8080', '::ffff:192.0.2.20', 'http://192.0.2.20:8080'],
  [200, 303, '[fe80::20]:8080', 'fe80::20%wifi', 'http://[fe80::20]:8080'],
  [403, 403, 'localhost:8080', OWNER, 'http://localhost:8080'],
  [403, 403, '192.0.2.20:8080', `::ffff:${OWNER}`, 'http://192.0.2.20:8080'],
  [200, 403, 'localhost:8080', THIS_MACHINE, 'https://other-site.example'],
  [200, 403, '192.0.2.20:8080', '192.0.2.20', 'null'],
])(
  'the sent messages answer with %d, and their buttons with %d, at %s to %s on a page of %s',
  async (page, button, host, from, origin) => {
    const { get, pressButton } = await build('0.0.0.0');
    expect((await get(`http://${host}/outbox`, from)).status).toBe(page);
    expect(await pressButton(host, from, origin)).toBe(button);
    expect((await get(`http://${host}/api/clock`, from)).status).toBe(200);
  },
);

test('an attacker who guesses a password does not lock out its owner', async () => {
  const { post } = await build();
  const signIn = (from: string, pass: string) =>
    post(from, signInRoutes.signIn, { userId: 'alice', pass, fcmToken: '', appVersion: '1.0.7' });
  for (let guess = 0; guess < 5; guess++) await signIn(ATTACKER, `guess${guess}`);
  expect(await signIn(ATTACKER, 'alice2026')).toMatchObject({ message: 'tryAfter1Minutes' });
  expect(await signIn(OWNER, 'alice2026')).toMatchObject({ status: 200 });
});

test('a mailed code outlives a few guesses of an attacker, but not twenty from many addresses', async () => {
  const { post, pass, outbox } = await build();
  const alice = { userId: 'alice', email: 'alice@velmora.example' };
  await post(OWNER, signInRoutes.requestResetCode, { ...alice, app: APP_NAMES.velmora });
  const code = outbox()[0]?.text.match(/\d{6}/)?.[0] ?? '';
  const reset = (from: string, otp: string) =>
    post(from, signInRoutes.resetPassword, { ...alice, otp, pass: 'changed2026' });
  // A guess in the same millisecond would count to the code before.
  await pass();
  for (let guess = 0; guess < 3; guess++) await reset(ATTACKER, `guess${guess}`);
  expect(await reset(ATTACKER, code)).toMatchObject({ status: 403 });
  for (let guess = 3; guess < 19; guess++) await reset(`192.0.2.${guess}`, 'guess');
  expect(await reset(OWNER, code)).toMatchObject({ status: 200 });
  await reset('192.0.2.19', 'guess');
  expect(await reset(OWNER, code)).toMatchObject({ message: 'registers_time_out' });
});

test.each([
  [
    'codes mailed',
    SERVICE_PATHS.main + signInRoutes.requestResetCode.path,
    { userId: 'alice', email: 'alice@velmora.example', app: APP_NAMES.velmora },
  ],
  [
    'text messages sent',
    SERVICE_PATHS.phone + phoneSignInRoutes.sendCode.path,
    { phone: '+49151' },
  ],
])('an attacker who has %s does not keep the owner without a code', async (_, path, body) => {
  const { ask } = await build();
  const request = async (from: string) => (await ask(path, from, JSON.stringify(body))).status;
  for (let time = 0; time < 10; time++) expect(await request(ATTACKER)).toBe(200);
  expect(await request(ATTACKER)).toBe(429);
  expect(await request(OWNER)).toBe(200);
});
