import { inFolder, picture } from '../drawing';
import { kovaCoin, landTile } from '../motifs';
import { emoji } from '../svg';

/** Shown at 110 x 70 in the prize's window and at 40 x 30 in the list of prizes. */
const prize = (drawn: string) => picture(110, 70, drawn);

export const luckyBox = inFolder('src/static/images/ads/luckybox', {
  'kova-item-icon.png': prize(
    kovaCoin({ x: 4, y: 18, size: 46 }) +
      kovaCoin({ x: 60, y: 18, size: 46 }) +
      kovaCoin({ x: 25, y: 4, size: 60 }),
  ),
  'score-item-icon.png': prize(
    emoji('star', { x: 2, y: 26, size: 38 }) +
      emoji('star', { x: 70, y: 26, size: 38 }) +
      emoji('glowing-star', { x: 22, y: 1, size: 66 }),
  ),
  'land-item-icon.png': prize(landTile('house-with-garden', { x: 20, y: 0, size: 70 })),
});
