import type { GameItem } from '@/api/contract/gameRecords';
import {
  UPGRADE_RESULT_FAIL,
  UPGRADE_RESULT_FAIL_DOWN,
  UPGRADE_RESULT_SUCCESS,
  type UpgradeResult,
} from '@/config/game/gameIds';
import { GAME_ITEMS } from '@/views/velmo/tables/items';
import { STAR_BANDS } from '@/views/velmo/tables/stars';

/** How each result has changed the level. */
const CHANGES: Readonly<Record<UpgradeResult, number>> = {
  [UPGRADE_RESULT_SUCCESS]: 1,
  [UPGRADE_RESULT_FAIL]: 0,
  [UPGRADE_RESULT_FAIL_DOWN]: -1,
};

/** What there is to show of an upgrade, for the items that the user has after it. */
export function upgradeScene(
  { item, result }: { item: Pick<GameItem, 'id'>; result: UpgradeResult },
  items: readonly GameItem[],
) {
  const level = items.find(({ id }) => id === item.id)?.level;
  // A newer service may send results that this version doesn't know.
  const change: number | undefined = CHANGES[result];
  return {
    isSuccess: result === UPGRADE_RESULT_SUCCESS,
    picture: GAME_ITEMS.find(({ id }) => id === item.id)?.imageUrl,
    outcome:
      level === undefined
        ? undefined
        : {
            level,
            previous: change === undefined ? undefined : level - change,
            stars: STAR_BANDS[Math.floor(level / 10)]?.arrStar ?? [],
          },
  };
}
