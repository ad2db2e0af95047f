import { randomBytes } from 'node:crypto';
import { phoneSignInRoutes } from '@/api/contract/phoneRoutes';
import { SERVICE_PATHS } from '@/config/servicePaths';
import { DAY_MS } from '@/rules/dates';
import {
  checkCodesToday,
  codeExpired,
  countCode,
  isValid,
  lastSent,
  matchCode,
  nextCode,
} from '../accounts/codes';
import type { Job } from '../server/job';
import { Refusal } from '../server/refusal';
import { on, type Service } from '../server/service';
import type { PhoneCodes, ServiceState } from '../state';
import { phoneHash } from './phoneHash';

const limitKey = (phone: string) => `code of ${phone}`;

const sendCode = on(phoneSignInRoutes.sendCode, (call) => {
  const { state, send } = call;
  const { phone } = call.body;
  const hash = phoneHash(phone);
  const owners = Object.values(state.accounts).filter((account) => account.phone?.hash === hash);
  // Nobody needs a code for a confirmed number. Strangers would only learn by it that the number is one of our users'.
  if (owners.length === 0 || owners.some((account) => account.phone?.isConfirmed)) {
    throw new Refusal(400, 'No code is expected at this number.');
  }

  const sentToday = Object.values(state.phoneCodes).filter((code) => code.phone === phone);
  checkCodesToday(sentToday.length);
  countCode(
    call,
    owners.map(({ user }) => `text messages for ${user.userId}`),
  );

  const verificationId = randomBytes(16).toString('hex');
  const code = nextCode(call, limitKey(phone), sentToday.at(-1));
  state.phoneCodes[verificationId] = { ...code, phone };
  send({
    kind: 'text message',
    to: phone,
    subject: 'Your Velmora code',
    text: `Type ${code.text} in Velmora to confirm your phone number. Don't give the code to anybody.`,
  });
  return { success: true, data: { verificationId } };
});

/** The code can be used again until it expires, since the answer may get lost. */
const signIn = on(phoneSignInRoutes.signIn, (call) => {
  const code = call.state.phoneCodes[call.body.verificationId];
  if (!code || !isValid(code, call.now)) throw codeExpired();
  matchCode(call, limitKey(code.phone), code, call.body.code);
  code.idToken ??= randomBytes(32).toString('hex');
  return { success: true, data: { user: { phoneNumber: code.phone }, idToken: code.idToken } };
});

/** Whose number the token proves, if it's still valid. */
export const provenNumber = (codes: PhoneCodes, idToken: string, now: number): string | undefined =>
  Object.values(codes).find((code) => code.idToken === idToken && isValid(code, now))?.phone;

/** After a day nothing is kept of a code, nor of the number that it went to. Until then it counts for the limit. */
export const phoneCodeJobs = ({ phoneCodes }: Pick<ServiceState, 'phoneCodes'>): Job[] =>
  Object.entries(phoneCodes).map(([id, code]) => ({
    name: `end of the phone code ${id}`,
    due: lastSent(code) + DAY_MS,
    run(state) {
      delete state.phoneCodes[id];
    },
  }));

export const phoneSignInService: Service = {
  at: SERVICE_PATHS.phone,
  operations: [sendCode, signIn],
};
