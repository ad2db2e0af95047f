import type { PurchaseReply } from '@/api/contract/landRecords';
import { type LandCredentials, landApi } from '@/api/landApi';
import { placeOrder } from '@/api/orders';
import { LAND_NAME } from '@/config/textConstants';
import type { UserSchemaNames } from '@/database';
import { landTileCache } from '@/database/landTileCache';
import { logFailure } from '@/helpers/logFailure';
import { formatNumber } from '@/helpers/numbers';
import { i18n } from '@/locales/i18n';
import type { AppDispatch } from '@/store';
import { type LandPurchaseOrder, landMapActions } from '@/store/slices/orbisfeld';
import { refreshMyLands } from '@/views/land/panels/myLand/refreshMyLands';
import { signInToLand } from '@/views/land/signInToLand';
import { storeLandUser } from '@/views/land/storeLandUser';

/** Rejects if the order isn't sent. */
export const placeLandOrder = (order: LandPurchaseOrder): Promise<void> =>
  placeOrder(
    {
      kind: 'land',
      what: `${formatNumber(order.valuePrice)} ${order.unit} → ${LAND_NAME}`,
      details: undefined,
    },
    (idempotencyKey) => landApi.purchaseLand(order, idempotencyKey),
  );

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

/** Takes over what a purchase has changed, and gives the text that tells the user of it. */
export async function takePurchase(
  reply: PurchaseReply | undefined,
  buyer: Buyer,
): Promise<string> {
  const isUpToDate = await (reply ? storeReply(reply, buyer) : refreshBuyer(buyer)).then(
    () => true,
    (error) => logFailure('storing bought land', error),
  );
  buyer.dispatch(landMapActions.SetMapSelectCell(null));
  return isUpToDate ? i18n.t('Buy_Land_Successfully') : i18n.t('landPurchase.oldList');
}
