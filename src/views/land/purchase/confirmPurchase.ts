import type { PurchaseReply } from '@/api/contract/landRecords';
import type { LandUser } from '@/api/contract/records';
import { failureText, isSessionOver } from '@/api/failures';
import { landApi } from '@/api/landApi';
import { isLandReplyRejected, landRefusal, landReplyPasses } from '@/api/landReplies';
import type { UserSchemaNames } from '@/database';
import { landTileCache } from '@/database/landTileCache';
import { logFailure } from '@/helpers/logFailure';
import { featureTexts } from '@/locales/featureTexts';
import { i18n } from '@/locales/i18n';
import { messageText } from '@/locales/messages';
import type { AppDispatch } from '@/store';
import { showRequestError } from '@/store/showError';
import { type LandPurchaseOrder, landMapActions } from '@/store/slices/orbisfeld';
import { signInToLand } from '@/views/land/signInToLand';
import { storeLandUser } from '@/views/land/storeLandUser';
import { unansweredOrder } from '@/views/land/unansweredOrder';
import { PURCHASE_TEXTS } from './purchaseTexts';

/** What the purchase needs to know, as it was when the user confirmed. */
interface Buyer {
  user: Partial<LandUser>;
  schemas: UserSchemaNames;
  redrawMap(): void;
  dispatch: AppDispatch;
}

async function fetchOwnLand({ user, schemas }: Buyer): Promise<void> {
  const { mainnetId = '', token = '' } = user;
  const own = await landApi.fetchMyLands({ mainnetId, token });
  if (!landReplyPasses(own)) throw new Error('The service refused to list the user’s land');
  if (own.data) {
    await landTileCache.saveMyLands(schemas.MY_LAND, own.data, mainnetId, 'purchase');
  }
}

/** Stores what the purchase has changed. Rejects if a part of that fails. */
async function storeReply(
  { data = [], updatedUser, purchaseRecord }: PurchaseReply,
  buyer: Buyer,
): Promise<void> {
  const { user, schemas, redrawMap, dispatch } = buyer;
  await storeLandUser({ data: updatedUser, purchaseRecord }, schemas, dispatch);
  if (data.length > 0) {
    await landTileCache.saveTileInfo(schemas.ORBISFELD, data, user.mainnetId ?? '', 'purchase');
    redrawMap();
  }
  await fetchOwnLand(buyer);
}

/** Buys the land, and gives the text that tells the user how it went. */
async function buy(order: LandPurchaseOrder, buyer: Buyer): Promise<string> {
  const { t } = i18n;
  const { dispatch } = buyer;
  const { idempotencyKey } = order;
  /** A popup tells it, as everywhere. */
  const askToSignIn = (error: unknown) => {
    showRequestError(dispatch, error);
    return '';
  };
  try {
    // The app may have been closed before the user heard of it. Who hasn't seen the land would buy it again.
    const last = await unansweredOrder.settle(order, idempotencyKey);
    if (last?.isMade) return featureTexts(PURCHASE_TEXTS).noAnswer;
    await unansweredOrder.note(idempotencyKey);
  } catch (error) {
    if (isSessionOver(error)) return askToSignIn(error);
    return `${t('Buy_Land_Unsuccessfully')} ${messageText(t, failureText(error))}`;
  }
  const reply = await landApi.purchaseLand(order);
  if (!reply) return featureTexts(PURCHASE_TEXTS).noAnswer;
  // A refusal, such as after the end of the session, doesn't tell what has become of an earlier try.
  if (reply.success) {
    await unansweredOrder
      .forget(idempotencyKey)
      .catch((error) => logFailure('clearing an order for land', error));
  }
  if (!landReplyPasses(reply)) {
    // Somebody else has bought there, or the user has paid elsewhere. A new balance makes the map ask for its tiles too.
    signInToLand(order, buyer.schemas, dispatch).catch((error) =>
      logFailure('refreshing a refused order', error),
    );
    return `${t('Buy_Land_Unsuccessfully')} ${messageText(t, reply.error?.message ?? '')}`.trim();
  }

  const isUpToDate = await storeReply(reply, buyer).then(
    () => true,
    (error) => logFailure('storing bought land', error),
  );
  if (isLandReplyRejected(reply)) return askToSignIn(landRefusal(reply));
  dispatch(landMapActions.SetMapSelectCell(null));
  return isUpToDate ? t('Buy_Land_Successfully') : featureTexts(PURCHASE_TEXTS).oldList;
}

/** Carries out the order that the user has confirmed, and shows the outcome in place of the question. */
export async function confirmPurchase(order: LandPurchaseOrder, buyer: Buyer): Promise<void> {
  const outcome = await buy(order, buyer);
  buyer.dispatch(
    landMapActions.setNotification({
      NOTIFICATION: outcome,
      NOTIFICATION_CONFIRM: '',
      NOTIFICATION_CONFIRM_DATA: '',
    }),
  );
}
