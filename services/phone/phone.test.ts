import { readFile } from 'node:fs/promises';
import { join } from 'node:path';
import { DAY_MS } from '@/rules/dates';
import type { RunningServer } from '../server/server';
import type { ServiceState } from '../state';
import { newFolder } from '../testing/newFolder';
import { moveClock, startWithApi } from '../testing/testApi';

const NUMBER = '+4915112345678';
const MINUTE = 60_000;

let server: RunningServer;
let started: Awaited<ReturnType<typeof startWithApi>>;
beforeEach(async () => {
  started = await startWithApi();
  server = started.server;
});
afterEach(() => server.close());

/** The app's own requests for a user who confirms a number. */
async function userOf(userId: string) {
  const { token } = await started.sessionOf(userId);
  const { submitPhoneNumber, submitPhoneIdToken } = await import('@/api/phoneOtpApi');
  const { sendCode, confirmCode, getIdToken } = await import('@/api/smsCodeAuth');
  let verification = '';
  return {
    register: (number = NUMBER) => submitPhoneNumber(userId, token, number, 'DE'),
    async sendCode(number = NUMBER) {
      const result = await sendCode(number);
      if (result.success) verification = result.verificationId;
      return result;
    },
    typeCode: (code: string, number = NUMBER) => confirmCode(verification, code, number),
    confirm: async (number = NUMBER) =>
      submitPhoneIdToken(userId, token, number, 'DE', await getIdToken()),
  };
}

/** The code in the last text message. */
async function sentCode(): Promise<string> {
  const [message] = await (await fetch(`${server.origin}/test/outbox`)).json();
  expect(message).toMatchObject({ kind: 'text message', to: NUMBER });
  return message.text.match(/\d{6}/)[0];
}

const done = { success: true };
const refused = (message: string) => ({ success: false, message });

test('a number is confirmed by its code, again after a lost answer, and then is nobody else’s', async () => {
  const alice = await userOf('alice');
  const bruno = await userOf('bruno');
  await expect(alice.register()).resolves.toMatchObject(done);
  await expect(bruno.register()).resolves.toMatchObject(done);
  await alice.sendCode();
  const code = await sentCode();
  // The phone missed the answer and asks again: the code of either message works.
  await alice.sendCode();
  expect(await sentCode()).toBe(code);
  await expect(alice.confirm()).resolves.toBeUndefined();
  for (let time = 0; time < 2; time += 1) {
    await expect(alice.typeCode(code)).resolves.toMatchObject({
      signInData: { user: { phoneNumber: NUMBER } },
    });
    await expect(alice.confirm()).resolves.toMatchObject(done);
  }

  const other = alice.register('+4915112345679');
  await expect(other).resolves.toMatchObject(refused('You have confirmed a number already.'));

  const taken = refused('This number belongs to another account.');
  await expect(bruno.confirm()).resolves.toBeUndefined();
  await expect(bruno.register()).resolves.toMatchObject(taken);
  const { userId, token } = await started.sessionOf('alice');
  const { data } = await started.api.requestWithUserToken(userId, token);
  expect(data.data.profile).toMatchObject({ phoneAuth: true });
});

test('of a confirmed number only a hash stays, and no more codes go there', async () => {
  await server.close();
  const dataFile = join(await newFolder(), 'data.json');
  started = await startWithApi({ dataFile });
  server = started.server;
  const alice = await userOf('alice');
  const bruno = await userOf('bruno');
  await bruno.register();
  await alice.register();
  await alice.sendCode();
  await alice.typeCode(await sentCode());
  await alice.confirm();
  await expect(bruno.sendCode()).resolves.toMatchObject({ success: false });

  await moveClock(server, DAY_MS);
  await started.api.fetchServerClock();
  const { outbox, ...stored }: ServiceState = JSON.parse(await readFile(dataFile, 'utf8'));
  expect(stored.accounts.alice?.phone).toMatchObject({ isConfirmed: true });
  expect(JSON.stringify(stored)).not.toContain(NUMBER);
});

test('wrong codes are counted, and old ones no longer work', async () => {
  const alice = await userOf('alice');
  await alice.register();
  await alice.sendCode();
  const code = await sentCode();
  const wrong = code === '000000' ? '111111' : '000000';
  const says = (message: string) => ({ throwErr: { response: { data: { message } } } });
  const wrongCode = says('registers_code_not_match');
  await expect(alice.typeCode(wrong)).resolves.toMatchObject(wrongCode);
  await expect(alice.typeCode(wrong)).resolves.toMatchObject(wrongCode);
  await alice.sendCode();
  await alice.typeCode(wrong);
  await expect(alice.typeCode(code)).resolves.toMatchObject({ success: false });

  await alice.sendCode();
  const next = await sentCode();
  await moveClock(server, 10 * MINUTE);
  await expect(alice.typeCode(next)).resolves.toMatchObject(says('registers_time_out'));
});

test('codes go only to numbers that somebody is about to confirm, and not too many', async () => {
  const alice = await userOf('alice');
  await expect(alice.sendCode()).resolves.toMatchObject({ success: false });
  await expect(alice.register('+49151')).resolves.toMatchObject(
    refused('There is no such phone number.'),
  );
  await alice.register();
  for (let time = 0; time < 10; time += 1) {
    await expect(alice.sendCode()).resolves.toMatchObject({ success: true });
  }
  await expect(alice.sendCode()).resolves.toMatchObject({ success: false });

  // Nor does another number get one by the same account.
  const other = '+4915112345679';
  await alice.register(other);
  await expect(alice.sendCode(other)).resolves.toMatchObject({ success: false });
  await moveClock(server, DAY_MS);
  await expect(alice.sendCode(other)).resolves.toMatchObject({ success: true });
});

test('a number can be confirmed while the phone’s clock is a day slow', async () => {
  await moveClock(server, 24 * 60 * MINUTE);
  const alice = await userOf('alice');
  await expect(alice.register()).resolves.toMatchObject(done);
  await alice.sendCode();
  await alice.typeCode(await sentCode());
  await expect(alice.confirm()).resolves.toMatchObject(done);
});
