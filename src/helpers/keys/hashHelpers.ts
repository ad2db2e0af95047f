import { sha256 } from '@noble/hashes/sha2.js';
import { bytesToHex, utf8ToBytes } from '@noble/hashes/utils.js';
import { OTP_WINDOW_END, OTP_WINDOW_START } from '@/config/serviceSettings';
import { serviceNow } from '@/helpers/time/serviceClock';
import { startOfDay } from '@/rules/dates';
import { oneTimeValue, pairValue } from '@/rules/oneTimeValue';

/**
 * The one-time value of today. Around midnight UTC it is null, as clocks may differ a little. The day is the services'
 * own: users may have set the phone's clock by hand since the app has started.
 */
export async function makeOtpKey(userId: string): Promise<string | null> {
  const now = Date.now();
  const sinceDayStart = now - startOfDay(now);
  if (sinceDayStart < OTP_WINDOW_START || sinceDayStart > OTP_WINDOW_END) return null;
  return oneTimeValue(userId, serviceNow());
}

export const derivePairKey = async (a: string | number, b: string | number): Promise<string> =>
  pairValue(a, b);

export const sha256Pair = async (a: string | number, b: string | number): Promise<string> =>
  bytesToHex(sha256(utf8ToBytes(`${a}${b}`)));
