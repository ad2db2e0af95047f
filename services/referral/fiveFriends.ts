import { credit } from '../land/members';
import type { ServiceState } from '../state';

const FRIENDS = 5;

/**
 * Call this when a user has been verified. Their witness gets a coupon for a share of land once five of
 * the invited friends are.
 */
export function rewardWitness(
  { accounts, lands }: Pick<ServiceState, 'accounts' | 'lands'>,
  userId: string,
  now: number,
): void {
  const witness = accounts[accounts[userId]?.witness ?? ''];
  if (!witness || witness.hasFriendsReward) return;
  const isVerifiedFriend = ({ user, witness: by }: typeof witness) =>
    user.verified && by === witness.user.userId;
  if (Object.values(accounts).filter(isVerifiedFriend).length < FRIENDS) return;
  witness.hasFriendsReward = true;
  credit(lands, witness.user.userId, 'landCoupon', 1, 'For five friends', now);
}
