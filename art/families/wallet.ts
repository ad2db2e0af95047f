/*
 * Builds the pictures of the wallet's screens as SVG strings and collects them in `wallet`, a map
 * from file path to picture. Small helpers set the canvas size and place a sign or coin on it,
 * while the larger drawings are composed once as constants when the module loads. Later shapes
 * cover earlier ones, so the order inside each string decides what lies in front.
 */
import { colors } from '@/config/theme';
import { film, inFolder, picture } from '../drawing';
import { ground, HEIGHT, WIDTH } from '../ground';
import { gem, kovaCoin, kovaPurse, letterCoin, star, ZIBU } from '../motifs';
import { emoji, glow, gradient, sign } from '../svg';

/** The app shows these at 30 to 40, in lists and forms. */
const kind = (letter: string, color: string) =>
  picture(40, 40, letterCoin(letter, color, { size: 40 }));

/**
 * The colours `tile` falls back on. Of the menu's entries, `assets.png` alone passes `BRIGHT`
 * instead.
 */
const TILE = { from: '#2E3379', to: '#20245C', edge: '#3F469A' };
/** Marks the way to what the user has. */
const BRIGHT = { from: '#6BF0CF', to: colors.action, edge: '#8FF5DC' };

/** An entry of the wallet's menu, with room for its label at the foot. */
const tile = (drawn: string, { from, to, edge } = TILE) =>
  picture(
    100,
    100,
    `<defs>${gradient('tile', [from, to])}</defs><rect x=".750" y=".750" width="98.500" height="98.500" rx="18" fill="url(#tile)" stroke="${edge}" stroke-width="1.500"/>${drawn}`,
  );

/**
 * One wing, the left one, in the 100 by 100 space of a tile. Its root near x = 38 ends up behind
 * the coin that `trelping.png` draws on top.
 */
const wing =
  '<path d="M36 34C24 20 10 18 3 22 6 27 10 29 14 30 10 31 8 32 6 34 11 38 16 39 20 38 18 40 17 42 17 44 24 47 32 45 38 42Z" fill="#F4F5FF"/><path d="M36 34C26 27 16 25 8 26M37 38C28 35 20 35 13 37" stroke="#A9AEDC" stroke-width="1.800" fill="none" stroke-linecap="round"/>';
/**
 * The matrix maps x to 100 - x, so the second wing mirrors the first around x = 50. Scaling by .82
 * and moving by 9 keeps that axis in place: 50 * .82 + 9 = 50.
 */
const wings = `<g transform="translate(9 6.500) scale(.820)">${wing}<g transform="matrix(-1 0 0 1 100 0)">${wing}</g></g>`;

/**
 * The size of 21 matters to `swap`, whose rotation point is chosen to suit it.
 */
const turn = (x: number, y: number) => sign('arrow-bend-up-right-bold', { x, y, size: 21 });
/**
 * The second arrow is the first one turned by half around (36, 56), which is about its own middle:
 * 25.5 + 21 / 2 = 36 and 45 + 21 / 2 = 55.5.
 */
const swap = `${letterCoin('g', colors.coin, { x: 15, y: 11, size: 36 })}${letterCoin('l', '#B5E35C', { x: 49, y: 25, size: 36 })}${turn(53, 4)}<g transform="rotate(180 36 56)">${turn(25.5, 45)}</g>`;

/**
 * The coins come first, so that the box and its rim, which starts at y = 37.5, hide their lower
 * parts.
 */
const chest = `${kovaCoin({ x: 20, y: 22, size: 28 })}${kovaCoin({ x: 52, y: 22, size: 28 })}${kovaCoin({ x: 33, y: 9, size: 34 })}<path d="M16 42H84L77 59Q76 62 72 62H28Q24 62 23 59Z" fill="#5B43C9"/><path d="M13 37.500H87V45H13Z" fill="${colors.second}"/>`;

const PALE_GOLD = '#FFE9A8';
const purse = `<ellipse cx="65" cy="121" rx="48" ry="6" fill="${colors.shadow}" opacity=".45"/>${kovaPurse({ x: 13, y: 2, size: 108 })}${kovaCoin({ x: 4, y: 78, size: 42 })}${kovaCoin({ x: 88, y: 84, size: 36 })}${star(PALE_GOLD, { x: 104, y: 18, size: 12 })}${star(PALE_GOLD, { x: 12, y: 40, size: 9 })}`;

const sky = `${ground}<defs>${glow('gold', colors.coin, 0.2)}${glow('violet', colors.second, 0.34)}</defs><circle cx="180" cy="160" r="220" fill="url(#violet)"/><circle cx="180" cy="160" r="120" fill="url(#gold)"/>`;

/**
 * Stays centred on (15, 15) at any size, so the frames of `hint` grow from the middle of their 30
 * by 30 picture.
 */
const info = (size: number) =>
  sign('info-bold', {
    x: 15 - size / 2,
    y: 15 - size / 2,
    size,
    color: colors.action,
  });

/**
 * The sign is centred: (50 - 24) / 2 = 13 and (30 - 24) / 2 = 3.
 */
const refresh = (color: string) =>
  picture(50, 30, sign('arrows-clockwise-bold', { x: 13, y: 3, size: 24, color }));

/**
 * `side` becomes part of the sign's name, as in `caret-left-bold`.
 */
const pageArrow = (side: 'left' | 'right', color: string) =>
  picture(25, 30, sign(`caret-${side}-bold`, { x: 0.5, y: 3, size: 24, color }));

/** Grows a little twice and rests, until the user has pressed it once. */
const hint = Array.from({ length: 20 }, (_, at) =>
  info(22 + 6 * Math.abs(Math.sin((Math.min(at, 12) / 12) * 2 * Math.PI))),
);

/**
 * Spreading lets a later entry replace an earlier one with the same path, so paths must stay
 * distinct.
 */
export const wallet = {
  /** For a balance that has just been refreshed. */
  'src/static/images/disable.png': refresh(colors.disabled),
  ...inFolder('src/static/images_v2', {
    'corner-home.png': picture(
      35,
      35,
      `<circle cx="17.500" cy="17.500" r="17.500" fill="${colors.raised}"/>${sign('house-fill', { x: 8, y: 7.5, size: 19 })}`,
    ),
  }),
  ...inFolder('src/static/images_v2/wallet', {
    'backdrop.png': picture(WIDTH, HEIGHT, sky, 1),
    'purse.png': picture(130, 130, purse),
    'trelping.png': tile(wings + kovaCoin({ x: 30, y: 13, size: 40 })),
    'sKova120.png': tile(letterCoin('s', colors.text, { x: 27, y: 12, size: 46 })),
    'cKova120.png': tile(letterCoin('c', colors.action, { x: 27, y: 12, size: 46 })),
    'exchange.png': tile(swap),
    'assets.png': tile(chest, BRIGHT),
    'tokenizing.png': tile(
      emoji('link', { x: 40, y: 8, size: 46 }) + kovaCoin({ x: 14, y: 20, size: 38 }),
    ),
    'zibu120.png': tile(gem(ZIBU, { x: 26, y: 10, size: 48 })),
    'info.png': picture(30, 30, info(26)),
    'info_first_view.gif': film(30, 30, {
      frames: hint,
      frameTime: 80,
      ground: colors.groundTop,
      colors: 16,
    }),
    'refresh.png': refresh(colors.action),
    'previous.png': pageArrow('left', colors.text),
    'previous-off.png': pageArrow('left', colors.disabled),
    'next.png': pageArrow('right', colors.text),
    'next-off.png': pageArrow('right', colors.disabled),

    'sKova.png': kind('s', colors.text),
    'aKova.png': kind('a', '#FF8F7A'),
    'bKova.png': kind('b', '#6FB4FF'),
    'lKova.png': kind('l', '#B5E35C'),
    'gKova.png': kind('g', colors.coin),
    'rKova.png': kind('r', '#FF7FB6'),
    'cKova.png': kind('c', colors.action),
    'free-icon.png': kind('D', '#C994FF'),
  }),
};
