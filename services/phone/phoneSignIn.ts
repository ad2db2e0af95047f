import { randomBytes } from 'node:crypto';
import { phoneSignInRoutes } from '@/api/contract/phoneRoutes';
import { SERVICE_PATHS } from '@/config/servicePaths';
import { DAY_MS } from '@/rules/dates';
import { codeExpired, isValid, lastSent, matchCode, nextCode } from '../accounts/codes';
import { Refusal } from '../server/refusal';
import { on, type Service } from '../server/service';
import type { PhoneCodes } from '../state';

/** Text messages cost money, and nobody wants to get many. */
const CODES_PER_DAY = 10;

const limitKey = (phone: string) => `code of ${phone}`;

const sendCode = on(phoneSignInRoutes.sendCode, (call) => {
  const { state, now, send } = call;
  const { phone } = call.body;
  const expected = Object.values(state.accounts).some((account) => account.phone?.number === phone);
  if (!expected) throw new Refusal(400, 'No code is expected at this number.');

  for (const [id, code] of Object.entries(state.phoneCodes)) {
    if (lastSent(code) < now - DAY_MS) delete state.phoneCodes[id];
  }
  const sentToday = Object.values(state.phoneCodes).filter((code) => code.phone === phone);
  if (sentToday.length >= CODES_PER_DAY) {
    throw new Refusal(429, 'Too many codes for one day. Please try again tomorrow.');
  }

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

export const phoneSignInService: Service = {
  at: SERVICE_PATHS.phone,
  operations: [sendCode, signIn],
};
