/*
 * Builds one row for each building from a count and a first id, with its name and picture.
 */
import { BUILDING_COUNT, FIRST_BUILDING } from '@/config/game/gameIds';
import type { BackgroundRow } from '@/store/game/content';
import * as buildingPictures from './buildingPictures';
import { pictureFinder } from './pictureFinder';

const picture = pictureFinder(buildingPictures);

/** The first buildings have names of their own. All others are residences. */
const FIRST_NAMES = ['Tent', 'Hut', 'Cabin'];

export const GAME_BACKGROUNDS: readonly BackgroundRow[] = Array.from(
  { length: BUILDING_COUNT },
  (_, at) => {
    // The ids have no gaps. `homeEntryOf` needs that, since it finds the next building at the id
    // plus one.
    const id = FIRST_BUILDING + at;
    const name = FIRST_NAMES[at] ?? 'Residence';
    return { id, name, imageUrl: picture(`background${id}`), ...(at > 0 && { type: 'building' }) };
  },
);
