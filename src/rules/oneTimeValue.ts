import { pbkdf2 } from '@noble/hashes/pbkdf2.js';
import { sha256 } from '@noble/hashes/sha2.js';
import { bytesToHex } from '@noble/hashes/utils.js';
import { OTP_DERIVATION_NUMBERS, OTP_SALT } from '@/config/serviceSettings';
import { startOfDay } from './dates';

/** What the phone derives to prove a request, and the services to check it. */

type Part = string | number;

export function pairValue(a: Part, b: Part): string {
  const [rounds, length] = OTP_DERIVATION_NUMBERS;
  return bytesToHex(pbkdf2(sha256, `${a}${b}`, OTP_SALT, { c: rounds, dkLen: length }));
}

/** The same for a whole UTC day. */
export const oneTimeValue = (userId: string, now: number): string =>
  pairValue(userId, startOfDay(now));
