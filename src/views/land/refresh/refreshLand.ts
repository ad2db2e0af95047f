import { type LandCredentials, landApi } from '@/api/landApi';
import { isLandReplyRejected } from '@/api/landReplies';
import { NO_REASON, RELOGIN_ACTION } from '@/config/textConstants';
import type { UserSchemaNames } from '@/database';
import { landTileCache } from '@/database/landTileCache';
import { logFailure } from '@/helpers/logFailure';
import { type Position, quadKeyOf, tileAt } from '@/rules/tiles';
import type { AppDispatch } from '@/store';
import { landMapActions } from '@/store/slices/orbisfeld';
import { storeLandUser } from '@/views/land/storeLandUser';

interface Refresh {
  credentials: LandCredentials;
  schemas: UserSchemaNames;
  /** The middle of the map, if it has been close enough to show tiles. */
  middle?: Position;
  dispatch: AppDispatch;
}

/** The code of the land service for a tile that it can't look up. */
const TILE_FAILURE_CODE = 404;

/** Shown on the map. When the user closes the notice, the sign-in page opens. */
function showSessionEnded(dispatch: AppDispatch): void {
  dispatch(landMapActions.setAction(RELOGIN_ACTION));
  dispatch(landMapActions.setNotification('The_login_session_has_expired'));
}

async function refreshUser({ credentials, schemas, dispatch }: Refresh): Promise<void> {
  const reply = await landApi.signInLand(credentials);
  if (isLandReplyRejected(reply)) showSessionEnded(dispatch);
  else await storeLandUser(reply, schemas, dispatch);
}

async function refreshTiles({ credentials, schemas, middle, dispatch }: Refresh): Promise<void> {
  const { mainnetId, token } = credentials;
  const own = await landApi.fetchMyLands(credentials);
  if (isLandReplyRejected(own)) return showSessionEnded(dispatch);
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
  const parts = await Promise.allSettled([refreshUser(refresh), refreshTiles(refresh)]);
  for (const part of parts) {
    if (part.status === 'rejected') logFailure('refreshing the land', part.reason);
  }
}
