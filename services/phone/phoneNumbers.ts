import { phoneRoutes } from '@/api/contract/phoneRoutes';
import { CLOCK_TOLERANCE } from '@/config/serviceSettings';
import { pairValue } from '@/rules/oneTimeValue';
import { internationalNumber } from '@/rules/phoneNumber';
import { signedIn } from '../accounts/authentication';
import { Refusal } from '../server/refusal';
import { type Call, on } from '../server/service';
import type { Account } from '../state';
import { phoneHash } from './phoneHash';
import { provenNumber } from './phoneSignIn';

type PhoneCall = Call<{
  userId: string;
  token: string;
  otpKey: string;
  key: number;
  phone: number;
  nCode: string;
}>;

/** The signed-in user, and the number that the request is about. */
function checkPhoneCall(call: PhoneCall): { account: Account; number: string; hash: string } {
  const { userId, otpKey, key, phone, nCode } = call.body;
  const account = signedIn(call);
  if (Math.abs(call.now - key) > CLOCK_TOLERANCE || otpKey !== pairValue(userId, key)) {
    throw new Refusal(400, 'The one-time value is wrong. Please try again.');
  }
  const number = internationalNumber(`+${phone}`, nCode);
  if (!number) throw new Refusal(400, 'There is no such phone number.');

  const hash = phoneHash(number);
  const isTaken = Object.values(call.state.accounts).some(
    (other) => other !== account && other.phone?.isConfirmed && other.phone.hash === hash,
  );
  if (isTaken) throw new Refusal(400, 'This number belongs to another account.');
  return { account, number, hash };
}

const register = on(phoneRoutes.register, (call) => {
  const { account, hash } = checkPhoneCall(call);
  if (account.user.phoneAuth) throw new Refusal(400, 'You have confirmed a number already.');
  account.phone = { hash, isConfirmed: false };
  return { success: true };
});

/** Idempotent: a phone that missed the answer confirms the same number again. */
const confirm = on(phoneRoutes.confirm, (call) => {
  const { account, number, hash } = checkPhoneCall(call);
  const proven = provenNumber(call.state.phoneCodes, call.body.idToken, call.now);
  if (proven !== number || account.phone?.hash !== hash) {
    throw new Refusal(400, 'This number is not confirmed. Please ask for a new code.');
  }
  account.phone = { hash, isConfirmed: true };
  account.user.phoneAuth = true;
  return { success: true };
});

export const phoneNumbers = [register, confirm];
