import { type LandCredentials, landApi } from '@/api/landApi';
import { landRefusal } from '@/api/landReplies';
import type { UserSchemaNames } from '@/database';
import { landTileCache } from '@/database/landTileCache';

/**
 * Puts the tiles that the land service names in place of those on the phone, for the list and for the map.
 * Rejects if it names none because it has refused or has not answered; the phone then keeps what it has.
 */
export async function refreshMyLands(
  { MY_LAND, ORBISFELD }: UserSchemaNames,
  credentials: LandCredentials,
): Promise<void> {
  const { mainnetId } = credentials;
  const reply = await landApi.fetchMyLands(credentials);
  // After the end of a session the service may still send the tiles.
  if (!reply.success && !reply.data) throw landRefusal(reply);
  const tiles = reply.data ?? [];
  await landTileCache.replaceMyLands(MY_LAND, tiles, mainnetId);
  await landTileCache.saveTileInfo(ORBISFELD, tiles, mainnetId, 'own land');
}
