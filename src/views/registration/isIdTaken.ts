import { checkUserId } from '@/api/registrationApi';
import { pendingKeyPair } from '@/helpers/keys/pendingKeys';
import { hasKeys } from './createAccount';

/**
 * Whether somebody else has the ID. If the answer to a registration was lost, the account exists and
 * is the user's own: Register then signs in to it.
 */
export async function isIdTaken(userId: string): Promise<boolean> {
  const { used } = await checkUserId(userId);
  const keys = used && (await pendingKeyPair(userId));
  return used && !(keys && (await hasKeys(userId, keys.privateKey)));
}
