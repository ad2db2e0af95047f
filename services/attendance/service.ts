/*
 * Answers the phone's requests for the stamped days and the score, and stamps today on a check-in.
 * The handlers find the account with signedIn and derive their answers from the stored points
 * through daysOf and scoreOf, so record, score and check-in agree with each other.
 */
import { mainRoutes } from '@/api/contract/accountRoutes';
import { SERVICE_PATHS } from '@/config/servicePaths';
import { dateKey } from '@/rules/dates';
import { accountInfo } from '../accounts/accountInfo';
import { checkOneTimeValue, signedIn } from '../accounts/authentication';
import { Refusal } from '../server/refusal';
import { on, type Service } from '../server/service';
import { classOf, daysOf, scoreOf } from './attendance';

const record = on(mainRoutes.attendance, (call) => {
  const data = daysOf(signedIn(call), call);
  // dayMap leaves today out until it is attended, so a missing key means that today has no stamp
  // yet.
  return { success: true, data, enabled: !Object.hasOwn(data, dateKey(call.now)) };
});

const score = on(mainRoutes.score, (call) => ({
  success: true,
  data: { score: scoreOf(signedIn(call), call) },
}));

/** Idempotent: a phone that missed the answer checks in again, and gets the same stamp. */
const checkIn = on(mainRoutes.checkIn, (call) => {
  const { attendance } = call.state;
  const account = signedIn(call);
  const { userId } = account.user;
  // Both refusals come before the first write, so a refused call leaves no stamp behind.
  checkOneTimeValue(call, userId, call.body.otpKey);
  if (scoreOf(account, call) === 0) {
    throw new Refusal(403, 'Your attendance score is 0, so you can no longer check in.');
  }
  const today = dateKey(call.now);
  // These assignments fill only a gap, so points already stored for today survive a repeated
  // check-in.
  attendance[userId] ??= {};
  attendance[userId][today] ??= { scoreFirst: 0, scoreSecond: 0 };
  // The new score may bring the next class.
  classOf(account, call);
  const stamp = daysOf(account, call)[today] ?? {};
  return {
    success: true,
    data: { ...accountInfo(account, call.state), days: { [today]: stamp } },
  };
});

export const attendanceService: Service = {
  at: SERVICE_PATHS.main,
  operations: [record, score, checkIn],
};
