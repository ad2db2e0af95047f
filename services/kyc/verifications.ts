import { scoreOf } from '../attendance/attendance';
import { rewardWitness } from '../referral/fiveFriends';
import { Refusal } from '../server/refusal';
import type { ServiceState } from '../state';

/** Why photos can be refused. The app has a longer text for each number, which is its place here. */
export const REFUSAL_REASONS = [
  'The face can’t be seen',
  'The name differs',
  'The date of birth differs',
  'The nationality differs',
  'The gender differs',
  'The document isn’t real',
  'The document isn’t valid',
  'The document can’t be read',
  'The document is missing on the selfie',
  'The face is covered',
  'The photos are blurred',
  'The pose is wrong',
  'Withdrawn by the user',
  'The other side is missing',
];

/** What the app shows after a user has withdrawn the photos. */
export const WITHDRAWN = REFUSAL_REASONS.indexOf('Withdrawn by the user') + 1;

type VerificationState = Pick<ServiceState, 'accounts' | 'verifications'>;

/** The users whose photos are still to be checked, those who have waited longest first. */
export const applicants = ({ verifications }: Pick<VerificationState, 'verifications'>): string[] =>
  Object.entries(verifications)
    .filter(([, { submitted }]) => submitted)
    .sort(([, one], [, other]) => (one.submitted ?? 0) - (other.submitted ?? 0))
    .map(([userId]) => userId);

/**
 * A number belongs to the user who is verified with it, or has sent photos. Somebody else may only have
 * mistyped theirs, which must not shut out its owner.
 */
export function checkIdentityNumber(
  { accounts, verifications }: VerificationState,
  userId: string,
  identityNumber: string,
): void {
  const isTaken = Object.entries(verifications).some(
    ([otherId, other]) =>
      otherId !== userId &&
      other.identityNumber === identityNumber &&
      (other.submitted || accounts[otherId]?.user.verified),
  );
  if (isTaken) throw new Refusal(409, 'Another account has this identity number.');
}

/** Closes the user's application, so that they can start a new one. */
export function closeApplication(state: VerificationState, userId: string, refused?: number): void {
  const account = state.accounts[userId];
  const verification = state.verifications[userId];
  if (account) account.user.isKycDirect = 0;
  if (!verification) return;
  delete verification.submitted;
  verification.refused = refused;
}

/**
 * Accepts an applicant's photos, or refuses them for a reason. Gives the mail that tells the user, if they
 * have an address. The phone asks for the result itself, so the session goes on.
 */
export function decide(state: ServiceState, userId: string, now: number, refused?: number) {
  const account = state.accounts[userId];
  const reason = refused === undefined ? undefined : REFUSAL_REASONS[refused - 1];
  if (refused !== undefined && !reason) throw new Refusal(400, 'There is no such reason.');
  closeApplication(state, userId, refused);
  if (!account) return undefined;
  const { user } = account;
  if (!reason) {
    // Whoever was away for too long begins to check in anew.
    if (scoreOf(account, { state, now }) === 0) delete state.attendance[userId];
    // Every verified user has a class.
    Object.assign(user, { verified: true, isNonKycUser: false, class: user.class || 1 });
    rewardWitness(state, userId, now);
  }
  if (!user.email) return undefined;
  return {
    kind: 'mail',
    to: user.email,
    subject: reason ? 'Your identity could not be verified' : 'Your identity is verified',
    text: reason
      ? `The reason: ${reason}. Open Velmora to send new photos.`
      : 'All pages of Velmora are now open to you.',
  } as const;
}
