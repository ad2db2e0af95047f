import type { PurchaseReply } from '@/api/contract/landRecords';
import { type LandCredentials, landApi } from '@/api/landApi';
import { placeOrder } from '@/api/orders';
import { LAND_NAME } from '@/config/textConstants';
import type { UserSchemaNames } from '@/database';
import { landTileCache } from '@/database/landTileCache';
import { formatNumber } from '@/helpers/numbers';
import type { AppDispatch } from '@/store';
import type { LandPurchaseOrder } from '@/store/slices/orbisfeld';
import { refreshMyLands } from '@/views/land/panels/myLand/refreshMyLands';
import { signInToLand } from '@/views/land/signInToLand';
import { storeLandUser } from '@/views/land/storeLandUser';

/** Rejects if the order isn't sent. */
export async function placeLandOrder(order: LandPurchaseOrder): Promise<void> {
  const what = `${formatNumber(order.valuePrice)} ${order.unit} → ${LAND_NAME}`;
  await placeOrder({ kind: 'land', what, details: undefined }, (key) =>
    landApi.purchaseLand(order, key),
  );
}

interface Buyer {
  credentials: LandCredentials;
  schemas: UserSchemaNames;
  redrawMap(): void;
  dispatch: AppDispatch;
}

/** Asks the land service for what the user has now. */
export async function refreshBuyer({
  credentials,
  schemas,
  redrawMap,
  dispatch,
}: Buyer): Promise<void> {
  await signInToLand(credentials, schemas, dispatch);
  await refreshMyLands(schemas, credentials);
  redrawMap();
}

async function storeReply(
  { data = [], updatedUser, purchaseRecord }: PurchaseReply,
  { credentials, schemas, redrawMap, dispatch }: Buyer,
): Promise<void> {
  const { mainnetId } = credentials;
  await storeLandUser({ data: updatedUser, purchaseRecord }, schemas, dispatch);
  if (data.length > 0) {
    await landTileCache.saveTileInfo(schemas.ORBISFELD, data, mainnetId, 'purchase');
    redrawMap();
  }
  await refreshMyLands(schemas, credentials);
}

/** Takes over what a purchase has changed. Without the reply, the land service tells what the user has now. */
export const storePurchase = (reply: PurchaseReply | undefined, buyer: Buyer): Promise<void> =>
  reply ? storeReply(reply, buyer) : refreshBuyer(buyer);
