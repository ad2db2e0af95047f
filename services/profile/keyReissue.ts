import { profileRoutes } from '@/api/contract/profileRoutes';
import { keyReissueFee } from '@/rules/fees';
import { checkPassword, signedIn } from '../accounts/authentication';
import { publicKeyOf } from '../accounts/keys';
import { Refusal } from '../server/refusal';
import { on } from '../server/service';
import { balanceOf } from '../wallet/balances';
import { fee } from '../wallet/fees';
import { move } from '../wallet/ledger';

export const reissueKeys = on(profileRoutes.reissueKeys, (call) => {
  const { body, state, now } = call;
  const { user } = signedIn(call);
  const { userId } = user;
  const { pass, publicKey, privateKey } = body;
  checkPassword(call, userId, pass);
  if (publicKeyOf(privateKey) !== publicKey) throw new Refusal(400, 'Invalid_Private_Key');
  // Somebody else may have these, so they can't be the new ones.
  if (publicKey === user.lockedKey) throw new Refusal(403, 'Invalid_Private_Key');

  const answer = { success: true, publicKey, privateKey };
  // A duplicate request: the phone has missed the first answer. It costs nothing more.
  if (user.publicKey === publicKey) return answer;

  if (!user.email) throw new Refusal(403, 'Please_update_mail');
  const { balance } = balanceOf(state.wallets, userId, 'sKova');
  if (balance < keyReissueFee()) throw new Refusal(403, '_skova');
  move(state.wallets, fee('sKova', userId, 'New keys', now));
  user.publicKey = publicKey;
  return answer;
});
