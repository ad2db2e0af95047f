import { colors } from '@/config/theme';
import { inFolder, picture } from '../drawing';
import { kovaCoin, landTile, star } from '../motifs';
import { mix } from '../svg';

/** The app shows these at 110 x 70 when a prize is won and at 40 x 30 in the list of prizes. */
const prize = (drawn: string) => picture(110, 70, drawn);

export const luckyBox = inFolder('src/static/images/ads/luckybox', {
  'kova-item-icon.png': prize(
    kovaCoin({ x: 4, y: 18, size: 46 }) +
      kovaCoin({ x: 60, y: 18, size: 46 }) +
      kovaCoin({ x: 25, y: 4, size: 60 }),
  ),
  'score-item-icon.png': prize(
    star(colors.coin, { x: 0, y: 24, size: 44 }) +
      star(colors.coin, { x: 66, y: 24, size: 44 }) +
      star(mix(colors.coin, '#FFFFFF', 0.25), { x: 20, y: -2, size: 70 }),
  ),
  'land-item-icon.png': prize(landTile('house-with-garden', { x: 20, y: 0, size: 70 })),
});
