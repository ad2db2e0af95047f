import type { Fields, Route, Sent } from '@/api/contract/route';
import { signInRoutes } from '@/api/contract/signInRoutes';
import { post, send } from '@/api/http';
import { SERVICE_PATHS } from '@/config/servicePaths';
import { genKeyFunction } from '@/helpers/keyPairs';
import { oneTimeValue } from '@/rules/oneTimeValue';
import type { Message } from '../server/outbox';
import { startServices } from '../start';

const PHONE = { fcmToken: 'no-push-token', appVersion: '1.0.7' };
const NOON = Date.UTC(2026, 2, 4, 12);

export function newKeys() {
  const keys = genKeyFunction();
  if (!keys.success) throw new Error('No key pair could be made');
  return keys;
}

/**
 * Starts fresh services, at noon, and gives what a phone without the app would need to use them:
 * requests, sign-in, registration, and the mails that were sent.
 */
export async function startTestPhone(dataFile?: string) {
  const { origin, close } = await startServices({ port: 0, testControls: true, dataFile });
  let now = NOON;
  const setClock = () => send(`${origin}/test/clock`, { now });
  await setClock();

  const ask = async <F extends Fields, Answer>(
    route: Route<F, Answer, 'plain'>,
    body: Sent<F, 'plain'>,
  ): Promise<Answer> => (await post(origin + SERVICE_PATHS.main, route, body)).data;

  return {
    ask,
    close,
    wait(ms: number) {
      now += ms;
      return setClock();
    },
    signIn: (userId: string, pass: string) =>
      ask(signInRoutes.signIn, { userId, pass, loginType: 'password', ...PHONE }),
    signInByKey: (userId: string, privateKey: string) =>
      ask(signInRoutes.signIn, { userId, privateKey, ...PHONE }),
    register: (userId: string, pass: string, publicKey = newKeys().publicKey) =>
      ask(signInRoutes.register, {
        ...{ userId, pass, publicKey, appName: 'velmora', ...PHONE },
        otpKey: oneTimeValue(userId, now),
      }),
    otpKey: (userId: string) => oneTimeValue(userId, now),
    async mails(): Promise<Message[]> {
      return (await fetch(`${origin}/test/outbox`)).json();
    },
    /** The code of the last mail. */
    async code(): Promise<string> {
      const [mail] = await this.mails();
      return mail?.text.match(/\d{6}/)?.[0] ?? 'no code';
    },
  };
}

export type TestPhone = Awaited<ReturnType<typeof startTestPhone>>;

export const refusal = (message: string, status = 403) => ({
  response: { status, data: { success: false, message } },
});
