import type { ImageSourcePropType } from 'react-native';
import { TOP_ITEM_LEVEL } from '@/config/game/gameConstants';
import { starGray, starPurpel, starYellow } from '@/views/velmo/components/gameIcons';

/** The stars of an item for a range of levels, both ends included. */
export interface StarBandRow {
  id: number;
  min: number;
  max: number;
  arrStar: readonly ImageSourcePropType[];
}

const STARS = 5;
const LEVELS = 10;

/** Each band turns one more star yellow; when all are, one more purple. */
const starOf = (band: number, place: number): ImageSourcePropType => {
  if (place < band - STARS) return starPurpel;
  return place < band ? starYellow : starGray;
};

export const STAR_BANDS: readonly StarBandRow[] = Array.from(
  { length: TOP_ITEM_LEVEL / LEVELS + 1 },
  (_, id) => ({
    id,
    min: Math.max(1, id * LEVELS),
    max: Math.min(id * LEVELS + LEVELS - 1, TOP_ITEM_LEVEL),
    arrStar: Array.from({ length: STARS }, (_, place) => starOf(id, place)),
  }),
);
