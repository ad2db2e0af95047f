import { LAND_API_URL, LAND_DEBUG_LOG } from '@/config/landMapConstants';
import { logFailure } from '@/helpers/logFailure';
import {
  type LandReply,
  type LandTileInfo,
  type LandType,
  PAYMENT_ALIAS,
  PAYMENT_ALIAS_TARGET,
  type PurchaseReply,
  type SignInReply,
} from './contract/landRecords';
import { landRoutes } from './contract/landRoutes';
import type { AnswerOf, BodyOf, Fields, KeyFor, Route } from './contract/route';
import { sendForText } from './http';
import { keyHeader } from './idempotencyKey';
import { decodeLandPayload, encodeLandPayload } from './landPayloadCipher';
import { landRefusal } from './landReplies';

export type LandCredentials = BodyOf<typeof landRoutes.signIn>;
export type LandPurchaseRequest = BodyOf<typeof landRoutes.purchase>;

type LandRoute = Route<Fields, unknown, 'land'>;

/** Resolves with the answer even if the service has refused. `landReplies` tells what it means. */
async function askLand<R extends LandRoute>(
  route: R,
  body: BodyOf<R>,
  ...key: KeyFor<R>
): Promise<AnswerOf<R>> {
  const address = LAND_API_URL + route.path;
  const { data } = await sendForText(address, encodeLandPayload(body), keyHeader(...key));
  return decodeLandPayload(data);
}

const shown = (value: unknown) =>
  JSON.stringify(value, (name, inner) => (name === 'token' ? undefined : inner));

/** Wrap an operation in this to see its calls and answers in the log while you work on it. */
export const withDebugLog =
  <Arguments extends unknown[], Result>(operation: (...given: Arguments) => Promise<Result>) =>
  async (...given: Arguments): Promise<Result> => {
    if (LAND_DEBUG_LOG) console.log(`[land] ${operation.name} called with`, shown(given));
    const result = await operation(...given);
    if (LAND_DEBUG_LOG) console.log(`[land] ${operation.name} answered`, shown(result));
    return result;
  };

export const landApi = {
  /** Answers with the tile and with all tiles around it that have owners, or had some. */
  async fetchTileInfo(
    quadKey: string,
    mainnetId: string,
    token: string,
  ): Promise<LandReply<LandTileInfo[]>> {
    console.log('[land] asking for tiles around', quadKey, 'for', mainnetId);
    return askLand(landRoutes.tileInfo, { quadKey, mainnetId, token });
  },

  signInLand: ({ mainnetId, token }: LandCredentials): Promise<SignInReply> =>
    askLand(landRoutes.signIn, { mainnetId, token }),

  fetchMyLands: ({ mainnetId, token }: LandCredentials): Promise<LandReply<LandTileInfo[]>> =>
    askLand(landRoutes.myLands, { mainnetId, token }),

  /** Rejects if the service refuses or doesn't answer. */
  async purchaseLand(order: LandPurchaseRequest, idempotencyKey: string): Promise<PurchaseReply> {
    const { mainnetId, quadKey, type, quantity, token } = order;
    const payment = order.payment === PAYMENT_ALIAS ? PAYMENT_ALIAS_TARGET : order.payment;
    const reply = await askLand(
      landRoutes.purchase,
      { mainnetId, quadKey, type, quantity, payment, token },
      idempotencyKey,
    );
    console.log('[land] purchase answered', shown(reply));
    if (!reply.success) throw landRefusal(reply);
    return reply;
  },

  /** Never rejects: a request without an answer ends like a refused one. */
  async postSelectType({
    mainnetId,
    token,
    selectType,
  }: LandCredentials & { selectType: LandType }): Promise<LandReply<never>> {
    console.log('[land] choosing', selectType, 'for', mainnetId);
    try {
      return await askLand(landRoutes.selectType, { mainnetId, token, selectType });
    } catch (error) {
      logFailure('choice of the land type', error);
      const message = error instanceof Error ? error.message : '';
      return { success: false, error: { message } };
    }
  },
};
