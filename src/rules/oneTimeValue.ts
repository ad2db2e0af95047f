import { pbkdf2 } from '@noble/hashes/pbkdf2.js';
import { sha256 } from '@noble/hashes/sha2.js';
import { bytesToHex } from '@noble/hashes/utils.js';
import { OTP_DERIVATION_NUMBERS, OTP_SALT } from '@/config/serviceSettings';
import { startOfDay } from './dates';

/**
 * The one-time value (OTP, in requests `otpKey`) goes along with requests that need more proof than a token. The
 * services compute it too, and refuse a request with another one.
 */

type Part = string | number;

export function pairValue(a: Part, b: Part): string {
  const [rounds, length] = OTP_DERIVATION_NUMBERS;
  return bytesToHex(pbkdf2(sha256, `${a}${b}`, OTP_SALT, { c: rounds, dkLen: length }));
}

/** The value for one user and one UTC day. */
export const oneTimeValue = (userId: string, now: number): string =>
  pairValue(userId, startOfDay(now));
