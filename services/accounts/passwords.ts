import { randomBytes, scryptSync, timingSafeEqual } from 'node:crypto';

const LENGTH = 32;

/** Only this text is stored, never the password: the salt, a colon and the hash. */
export function hashPassword(password: string): string {
  const salt = randomBytes(16);
  return `${salt.toString('hex')}:${scryptSync(password, salt, LENGTH).toString('hex')}`;
}

/** No password has this hash. It is checked for unknown IDs, so that their answers take as long. */
export const NO_PASSWORD = `${'0'.repeat(32)}:${'0'.repeat(2 * LENGTH)}`;

export function isPassword(password: string, stored: string): boolean {
  const [salt = '', hash = ''] = stored.split(':');
  const given = scryptSync(password, Buffer.from(salt, 'hex'), LENGTH);
  return timingSafeEqual(given, Buffer.from(hash, 'hex'));
}
