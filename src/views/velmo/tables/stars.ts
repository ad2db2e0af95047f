import type { ImageSourcePropType } from 'react-native';
import { TOP_ITEM_LEVEL } from '@/config/game/gameConstants';
import { starGray, starPurpel, starYellow } from '@/views/velmo/components/gameIcons';

/** The stars that an item shows, from one level to another, both included. */
interface StarBandRow {
  id: number;
  min: number;
  max: number;
  arrStar: readonly ImageSourcePropType[];
}

const STARS = 5;
const LEVELS = 10;

/**
 * Each range of levels turns one more star yellow. Once all are yellow, they turn purple one by
 * one.
 */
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
