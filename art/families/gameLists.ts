/*
 * Draws the medals for the first three places and a thin line for the history. The medals share
 * one helper and differ only in number and colours.
 */
import { colors } from '@/config/theme';
import { inFolder, picture } from '../drawing';
import { glow, lettering, mix } from '../svg';

/** A medal on its ribbon, with the place on it. */
const medal = (place: number, light: string, deep: string) =>
  picture(
    40,
    40,
    [
      `<path d="M11 1H18L23 15H14Z" fill="${colors.second}"/>`,
      `<path d="M29 1H22L17 15H26Z" fill="${mix(colors.second, '#FFFFFF', 0.25)}"/>`,
      `<circle cx="20" cy="25" r="14" fill="${deep}"/><circle cx="20" cy="25" r="11" fill="${light}"/>`,
      lettering(String(place), { x: 20, y: 31, size: 17, color: mix(deep, '#000000', 0.45) }),
    ].join(''),
  );

/**
 * The first colour fills a medal's inner disc, the second its rim of 14 - 11 = 3. The number takes
 * the second colour too, mixed with black to stand out from the disc.
 */
export const gameLists = inFolder('src/views/velmo/static', {
  'leaderboard/icon-top1.png': medal(1, '#FFD978', '#D9932B'),
  'leaderboard/icon-top2.png': medal(2, '#E9EEFA', '#98A3C2'),
  'leaderboard/icon-top3.png': medal(3, '#E3A06B', '#9A5B33'),

  // A line that fades out at both ends.
  'history/lineHistory.png': picture(
    324,
    3,
    `<defs>${glow('line', colors.line, 1)}</defs><rect width="324" height="3" fill="url(#line)"/>`,
    2,
  ),
});
