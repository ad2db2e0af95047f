import type { SignInReply } from '@/api/contract/landRecords';
import { realmCreateWithMode, type UserSchemaNames } from '@/database';
import type { AppDispatch } from '@/store';
import { landMapActions } from '@/store/slices/orbisfeld';
import { storeBalance } from '@/views/wallet/assets/storedBalances';

/** Takes over what the land service says that the user can spend. */
export async function storeLandUser(
  { data: user, purchaseRecord: coupons }: Pick<SignInReply, 'data' | 'purchaseRecord'>,
  { ALLCOIN_SCHEMA, ORBISFELD_COUPON }: UserSchemaNames,
  dispatch: AppDispatch,
): Promise<void> {
  if (coupons) await realmCreateWithMode(ORBISFELD_COUPON, coupons, 'update', 'coupons');
  // Last, since an open order then reads the coupons again.
  if (user) dispatch(landMapActions.setUser(user));
  // Land is paid with lKova, which is in the list of assets too.
  if (user) await storeBalance(ALLCOIN_SCHEMA, 'lKova', user.coinBalance);
}
