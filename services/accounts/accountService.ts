import { accountRoutes } from '@/api/contract/accountRoutes';
import { SERVICE_PATHS } from '@/config/servicePaths';
import { releaseLands } from '../land/lands';
import { removeWitness } from '../referral/witness';
import { on, type Service } from '../server/service';
import { closePurses } from '../wallet/ledger';
import { checkSKovaReceiver } from '../wallet/receivers';
import { findAccount } from './accounts';
import { checkOneTimeValue, checkPassword, signedIn } from './authentication';

const findUser = on(accountRoutes.findUser, ({ body, state }) => {
  const account = findAccount(state.accounts, body.userId);
  if (account) checkSKovaReceiver(account);
  return { success: account !== undefined };
});

/** Removes everything kept under the ID, because somebody else may register it later. */
const remove = on(accountRoutes.remove, (call) => {
  const { body, state } = call;
  const { user } = signedIn(call);
  checkOneTimeValue(call, body.userId, body.otpKey);
  checkPassword(call, user.userId, body.password);
  const { accounts, wallets, attendance, verifications, game, settlements } = state;
  const { trelpings, addresses, tokenRequests, watchedAds, orders } = state;
  closePurses(wallets, user.userId, call.now);
  releaseLands(state.lands, user.userId, call.now);
  const ownData = [
    ...[accounts, attendance, verifications, game, trelpings],
    ...[addresses, tokenRequests, watchedAds, orders],
  ];
  for (const records of ownData) delete records[user.userId];
  call.photos.remove(user.userId);
  for (const [hash, { owner }] of Object.entries(settlements)) {
    if (owner === user.userId) delete settlements[hash];
  }
  for (const invited of Object.values(accounts)) {
    if (invited.witness === user.userId) removeWitness(invited);
  }
  return { success: true, message: 'The account is removed.' };
});

export const accountService: Service = {
  at: SERVICE_PATHS.account,
  operations: [findUser, remove],
};
