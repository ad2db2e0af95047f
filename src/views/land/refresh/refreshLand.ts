import { type LandCredentials, landApi } from '@/api/landApi';
import { isLandReplyRejected, landRefusal } from '@/api/landReplies';
import { NO_REASON } from '@/config/textConstants';
import type { UserSchemaNames } from '@/database';
import { landTileCache } from '@/database/landTileCache';
import { type Position, quadKeyOf, tileAt } from '@/rules/tiles';
import type { AppDispatch } from '@/store';
import { showRequestError } from '@/store/showError';
import { landMapActions } from '@/store/slices/orbisfeld';
import { signInToLand } from '@/views/land/signInToLand';

interface Refresh {
  credentials: LandCredentials;
  schemas: UserSchemaNames;
  /** The middle of the map, if it has been close enough to show tiles. */
  middle?: Position;
  dispatch: AppDispatch;
}

/** The code of the land service for a tile that it can't look up. */
const TILE_FAILURE_CODE = 404;

async function refreshStoredTiles({
  credentials,
  schemas,
  middle,
  dispatch,
}: Refresh): Promise<void> {
  const { mainnetId, token } = credentials;
  const own = await landApi.fetchMyLands(credentials);
  if (isLandReplyRejected(own)) throw landRefusal(own);
  if (own.success) {
    await landTileCache.saveMyLands(schemas.MY_LAND, own.data ?? [], mainnetId, 'refresh');
  }
  if (!middle) return;
  const tile = await landApi.fetchTileInfo(quadKeyOf(tileAt(middle)), mainnetId, token);
  if (tile.success) {
    await landTileCache.saveTileInfo(schemas.ORBISFELD, tile.data ?? [], mainnetId, 'refresh');
  } else if (tile.error?.code === TILE_FAILURE_CODE) {
    dispatch(landMapActions.setNotification(NO_REASON));
  }
}

/** Fetches the land user, the user's own land, and the tiles around the middle of the map. */
export async function refreshLand(refresh: Refresh): Promise<void> {
  const { credentials, schemas, dispatch } = refresh;
  const parts = await Promise.allSettled([
    signInToLand(credentials, schemas, dispatch),
    refreshStoredTiles(refresh),
  ]);
  const failed = parts.find((part) => part.status === 'rejected');
  if (failed) showRequestError(dispatch, failed.reason);
}
