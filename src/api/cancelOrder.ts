import { WALLET_API_URL } from '@/config/appConfig';
import { ask } from './ask';
import type { SessionFields } from './contract/session';
import { cancelOrderRoute } from './contract/walletRoutes';

/**
 * Finds out what has become of an order whose answer was lost. Either it is made, or it never will be, even if it is
 * still on its way: then the user can safely order again.
 */
export const cancelOrder = async (
  session: SessionFields,
  idempotencyKey: string,
): Promise<{ isMade: boolean }> =>
  (await ask(WALLET_API_URL, cancelOrderRoute, { ...session, idempotencyKey })).data;
