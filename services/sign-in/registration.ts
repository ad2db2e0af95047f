/*
 * Opens accounts, with or without a personal profile, and completes the profile of an account that
 * can't sign in before it has one. Lookups tell a phone beforehand whether an ID is taken and a
 * witness exists. The routes with a profile share the same checks of birthday and witness, which
 * refuse by throwing. A browser's invitation supplies the witness if none was typed.
 */
import { signInRoutes } from '@/api/contract/signInRoutes';
import { dateKey } from '@/rules/dates';
import { accountId, findAccount } from '../accounts/accounts';
import { isSessionOf } from '../accounts/authentication';
import { publicKeyOf } from '../accounts/keys';
import { checkNewPassword, isTaken, openAccount } from '../accounts/newAccount';
import { hashPassword } from '../accounts/passwords';
import { closesCircle, setWitness } from '../referral/witness';
import { Refusal } from '../server/refusal';
import { type Call, on } from '../server/service';

const checkUserId = on(signInRoutes.checkUserId, ({ body, state }) => ({
  success: true,
  used: isTaken(state.accounts, body.userId),
}));

const checkWitness = on(signInRoutes.checkWitness, ({ body, state }) => ({
  success: true,
  exists: findAccount(state.accounts, body.userId) !== undefined,
}));

interface TypedProfile {
  userId: string;
  witness: string;
  nationality: string;
  gender: number;
  name: string;
  birthName: string;
  birthday: string;
}

export function profileOf({ body, now }: Pick<Call<TypedProfile>, 'body' | 'now'>) {
  const { nationality, gender, name, birthName, birthday } = body;
  const born = Date.parse(birthday);
  // Text that is no date parses to NaN and is refused, as is a birthday later than the services'
  // clock.
  if (Number.isNaN(born) || born > now) throw new Refusal(400, 'Plz_Enter_BirthDate');
  // Only the day is kept: `1990-02-03T00:00:00.000Z` becomes `1990-02-03`.
  return { nationality, gender, name, birthName, birthday: dateKey(born) };
}

/** The user who invited the new one, if anybody did. */
export function witnessOf({ body, state }: Pick<Call<TypedProfile>, 'body' | 'state'>) {
  // An empty witness means that nobody was named. A named one who can't be used is refused, not
  // ignored.
  if (!body.witness) return undefined;
  const witness = findAccount(state.accounts, body.witness)?.user.userId;
  if (!witness || closesCircle(state.accounts, accountId(body.userId), witness)) {
    throw new Refusal(400, 'Witness_ID_not_Available');
  }
  return witness;
}

type Registering = Pick<Call, 'state' | 'invitation'>;

/** The user by whose invitation this browser came here, if they still have an account. */
const inviter = ({ state, invitation }: Registering) =>
  findAccount(state.accounts, invitation.from)?.user.userId;

const register = on(signInRoutes.register, (call) => {
  const data = openAccount(call, { isNonKycUser: true }, inviter(call));
  // Reached only if `openAccount` didn't throw, so a refused registration keeps the invitation for
  // the next try.
  call.invitation.clear();
  return { success: true, message: 'The account is ready.', data, isNonKycUser: true };
});

const registerWithProfile = on(signInRoutes.registerWithProfile, (call) => {
  const profile = { ...profileOf(call), isNonKycUser: false, isKycDirect: 0 } as const;
  // A typed witness goes before the invitation, and a wrong one throws here without falling back
  // on it.
  const data = openAccount(call, profile, witnessOf(call) ?? inviter(call));
  call.invitation.clear();
  return { success: true, message: 'The account is ready.', data };
});

/**
 * The refused sign-in gave the token. It has to be one with the password, since a new password and new keys come with
 * the profile.
 */
const completeProfile = on(signInRoutes.completeProfile, (call) => {
  const { userId, token, pass, publicKey, privateKey } = call.body;
  const account = findAccount(call.state.accounts, userId);
  // A session started by a key has no `passwordTyped`. Once the profile is complete,
  // `mustComplete` is false, so no session can replace the password and keys here again.
  if (!isSessionOf(account, token) || !account.mustComplete || !account.session.passwordTyped) {
    throw new Refusal(403, 'Plz_login_again');
  }
  checkNewPassword(pass);
  if (publicKeyOf(privateKey) !== publicKey) throw new Refusal(400, 'Invalid_Private_Key');

  Object.assign(account.user, profileOf(call), { publicKey });
  // `witnessOf` can still refuse after the user's record has been filled in, so this order relies
  // on a throw undoing the changes of the call.
  setWitness(account, witnessOf(call), call.now);
  account.passwordHash = hashPassword(pass);
  account.mustComplete = false;
  return { success: true, message: 'The profile is complete.' };
});

export const registration = [
  checkUserId,
  checkWitness,
  register,
  registerWithProfile,
  completeProfile,
];
