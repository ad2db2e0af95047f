import type { LandReply } from '@/api/contract/landRecords';
import { RequestError } from '@/api/http';
import { type LandCredentials, landApi } from '@/api/landApi';
import { isLandReplyRejected } from '@/api/landReplies';
import { landTileCache } from '@/database/landTileCache';

export type MyLandSchema = Parameters<typeof landTileCache.replaceMyLands>[0];

/** The same error as other services' refusals lead to, so that the user is told in the same way. */
function refusalIn(reply: LandReply<unknown>): RequestError {
  const status = isLandReplyRejected(reply) ? 401 : 400;
  const message = reply.error?.message ?? '';
  return new RequestError('The land service refused', {
    status,
    data: { success: false, message },
  });
}

/**
 * Puts the tiles that the land service names in place of those on the phone. Rejects if it names none
 * because it has refused or has not answered; the phone then keeps what it has.
 */
export async function refreshMyLands(
  schema: MyLandSchema,
  credentials: LandCredentials,
): Promise<void> {
  const reply = await landApi.fetchMyLands(credentials);
  // After the end of a session the service may still send the tiles.
  if (!reply.success && !reply.data) throw refusalIn(reply);
  await landTileCache.replaceMyLands(schema, reply.data ?? [], credentials.mainnetId);
}
