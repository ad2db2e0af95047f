import type { Fields, Route, Sent } from '@/api/contract/route';
import { signInRoutes } from '@/api/contract/signInRoutes';
import { post, send } from '@/api/http';
import { SERVICE_PATHS } from '@/config/servicePaths';
import { genKeyFunction } from '@/helpers/keys/keyPairs';
import { oneTimeValue } from '@/rules/oneTimeValue';
import { startServices } from '../start';
import type { Message } from '../state';

const PHONE = { fcmToken: 'no-push-token', appVersion: '1.0.7' };
/** In Los Angeles, where the tests run, it is still the day before. */
const MORNING = Date.UTC(2026, 2, 4, 4);

export function newKeys() {
  const keys = genKeyFunction();
  if (!keys.success) throw new Error('No key pair could be made');
  return keys;
}

/**
 * Starts fresh services in the morning, and gives a test what a user's phone does with them: signing in,
 * registering, other requests, and reading mails.
 */
export async function startTestPhone(dataFile?: string) {
  let now = MORNING;
  const { origin, close } = await startServices({ port: 0, testControls: true, dataFile, now });

  const ask = async <F extends Fields, Answer>(
    route: Route<F, Answer, 'plain'>,
    body: Sent<F, 'plain'>,
  ): Promise<Answer> => (await post(origin + SERVICE_PATHS.main, route, body)).data;

  return {
    origin,
    ask,
    close,
    wait(ms: number) {
      now += ms;
      return send(`${origin}/test/clock`, { forward: ms });
    },
    signIn: (userId: string, pass: string) =>
      ask(signInRoutes.signIn, { userId, pass, loginType: 'password', ...PHONE }),
    signInByKey: (userId: string, privateKey: string) =>
      ask(signInRoutes.signIn, { userId, privateKey, ...PHONE }),
    register: (
      userId: string,
      pass: string,
      publicKey = newKeys().publicKey,
      otpKey = oneTimeValue(userId, now),
    ) =>
      ask(signInRoutes.register, {
        ...{ userId, pass, publicKey, otpKey, appName: 'velmora', ...PHONE },
      }),
    otpKey: (userId: string, ahead = 0) => oneTimeValue(userId, now + ahead),
    async mails(): Promise<Message[]> {
      return (await fetch(`${origin}/test/outbox`)).json();
    },
    /** The code in the last mail. */
    async mailedCode(): Promise<string> {
      const [mail] = await this.mails();
      return mail?.text.match(/\d{6}/)?.[0] ?? 'no code';
    },
  };
}

export type TestPhone = Awaited<ReturnType<typeof startTestPhone>>;

/** What `rejects.toMatchObject` expects when a service refuses a request with this message. */
export const refusal = (message: string, status = 403) => ({
  response: { status, data: { success: false, message } },
});
