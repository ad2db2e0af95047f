import { mainRoutes } from '@/api/contract/accountRoutes';
import { SERVICE_PATHS } from '@/config/servicePaths';
import { Refusal } from '../frame/refusal';
import { on, type Service } from '../frame/service';
import { checkOneTimeValue, signedIn } from './access';
import { accountId, findAccount, startSession, userRecord } from './accounts';
import { isPublicKey, publicKeyOf } from './keys';
import { hashPassword, isAcceptable } from './passwords';

const ID_PATTERN = /^[A-Za-z0-9]{5,20}$/;

const register = on(mainRoutes.register, ({ body, books, now }) => {
  const { userId, publicKey, pass, otpKey } = body;
  checkOneTimeValue({ now }, userId, otpKey);
  if (!ID_PATTERN.test(userId)) {
    throw new Refusal(400, 'An ID has 5 to 20 letters and digits.');
  }
  if (!isAcceptable(pass)) {
    throw new Refusal(400, 'A password has 8 to 30 characters, with a letter and a digit.');
  }
  if (!isPublicKey(publicKey)) throw new Refusal(400, 'The public key is damaged.');
  const id = accountId(userId);
  // Not only users' IDs: `constructor` stands in every record, and would confuse all books kept by ID.
  if (id in books.accounts) throw new Refusal(409, 'This ID is already taken.');

  const user = { userId: id, publicKey, isNonKycUser: true, hasPassword: true, created: now };
  const account = { user, passwordHash: hashPassword(pass) };
  books.accounts[id] = account;
  const data = userRecord(account, startSession(account, now));
  return { success: true, message: 'The account is ready.', data, isNonKycUser: true };
});

/** The key proves the user, so that it also opens a session where none is left. */
const profile = on(mainRoutes.profile, ({ body, books, now }) => {
  const account = findAccount(books.accounts, body.userId);
  if (!account || publicKeyOf(body.privateKey) !== account.user.publicKey) {
    throw new Refusal(403, 'The key does not belong to this ID.');
  }
  const session = account.session ?? startSession(account, now);
  return { success: true, data: userRecord(account, session) };
});

const accountInfo = on(mainRoutes.accountInfo, (call) => {
  const { class: level, kycAdCount, verified, ...profile } = signedIn(call).user;
  return {
    success: true,
    data: { profile, standing: { class: level, kycAdCount, verified } },
  };
});

const jewelCount = on(mainRoutes.jewelCount, (call) => ({
  success: true,
  kycAdCount: signedIn(call).user.kycAdCount ?? 0,
}));

export const mainService: Service = {
  at: SERVICE_PATHS.main,
  operations: [register, profile, accountInfo, jewelCount],
};
