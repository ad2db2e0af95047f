/*
 * Holds the pictures of the whitepaper under short keys and works out how large each one is drawn.
 * Chapters name a picture by its key, and WhitepaperBody looks up the image here and asks for its
 * size with the current width of the window.
 */
import footsteps from '@/static/images/whitepaper/footsteps.png';
import total from '@/static/images/whitepaper/kova-total.png';
import uses from '@/static/images/whitepaper/kova-uses.png';
import day from '@/static/images/whitepaper/quandrel_img_1.png';
import cycle from '@/static/images/whitepaper/quandrel_img_2.png';
import time from '@/static/images/whitepaper/quandrel_img_3.png';
import oneAccount from '@/static/images/whitepaper/quandrel_img_5.png';
import timeline from '@/static/images/whitepaper/quandrel_img_6.png';

/**
 * Shared by the pictures that are spread from it below; `day` and `cycle` have values of their
 * own. The order is width, then height, in both arrays.
 */
const LANDSCAPE = { wide: [650, 440], margins: [50, 150] } as const;

/**
 * `wide` is a picture's size in a wide window. In others, width and height are the window's width less
 * the `margins`.
 */
export const whitepaperPictures = {
  day: { source: day, wide: [650, 550], margins: [50, 100] },
  cycle: { source: cycle, wide: [600, 500], margins: [100, 100] },
  time: { source: time, ...LANDSCAPE },
  total: { source: total, ...LANDSCAPE },
  oneAccount: { source: oneAccount, ...LANDSCAPE },
  uses: { source: uses, ...LANDSCAPE },
  footsteps: { source: footsteps, ...LANDSCAPE },
  timeline: { source: timeline, ...LANDSCAPE },
} as const;

/**
 * Taken from the table, so a new entry there is at once a valid key, and a misspelt one doesn't
 * compile.
 */
export type WhitepaperPicture = keyof typeof whitepaperPictures;

/**
 * The limit itself still counts as narrow: a window of exactly 700 gets the size less the margins.
 */
const WIDE_WINDOW = 700;

/**
 * Both sides are taken from the width of the window, and its height plays no part. In a window 390
 * wide, `time` gets 340 by 240 and `day` 340 by 290. At 800, `time` gets its fixed 650 by 440.
 * With a margin of 150, the height is above 0 just for windows wider than that.
 */
export function pictureSize(picture: WhitepaperPicture, windowWidth: number) {
  const { wide, margins } = whitepaperPictures[picture];
  const [width, height] =
    windowWidth > WIDE_WINDOW ? wide : [windowWidth - margins[0], windowWidth - margins[1]];
  return { width, height };
}
