/*
 * Draws the map's buttons, pins, small globes and loading background, and lists them by file name
 * under one folder. Both the small globes and the large horizon pass one view object to the
 * functions for land, net and clipping, so that the three parts fit together. Discs, pins and
 * clouds are helpers that return a picture or bare SVG text, and the text is joined in painting
 * order, with later parts on top.
 */
import { MAP_LOOKS } from '@/config/landColors';
import { colors } from '@/config/theme';
import { inFolder, picture } from '../drawing';
import { ground, HEIGHT, WIDTH } from '../ground';
import { landOn, netOn, within } from '../map/globe';
import { landTile, letterCoin } from '../motifs';
import { emoji, glow, gradient, type Place, place, sign } from '../svg';

/** The map's round buttons have their disc in the picture, so that all of them look the same. */
const disc = (drawn: string, color: string = colors.line) =>
  picture(50, 50, `<circle cx="25" cy="25" r="25" fill="${color}"/>${drawn}`);
/**
 * Centres a sign on the disc: 11 + 28 + 11 = 50.
 */
const onDisc = { x: 11, y: 11, size: 28 };

/** A map pin, drawn on a square of 100. Its point is at the bottom of the middle. */
const pin = (color: string, given: Place) =>
  place(
    `<path d="M50 98S14 58 14 36A36 34 0 0 1 86 36C86 58 50 98 50 98Z" fill="${color}"/><path d="M50 2A36 34 0 0 1 86 36C86 58 50 98 50 98Z" fill="#000" opacity=".12"/><circle cx="50" cy="36" r="15" fill="${colors.ground}"/>`,
    given,
  );

/**
 * Half a unit smaller than the disc of 18 behind it, so a thin rim of sea stays around the land.
 */
const MIDDLE = { x: 18, y: 18, radius: 17.5, latitude: 20 };
const small = { ...MIDDLE, longitude: 15 };

/**
 * The look's name colour fills the land here, and its land colour draws the net above it. Swapping
 * them to match their names would change both globes.
 */
const globe = ({ sea, land, name }: (typeof MAP_LOOKS)['standard' | 'night']) =>
  picture(
    36,
    36,
    `<circle cx="18" cy="18" r="18" fill="${sea}"/>${within(small, `<path d="${landOn(small)}" fill="${name}"/>`)}<path d="${netOn(small, 30)}" fill="none" stroke="${land}" stroke-width=".700"/>`,
  );

/**
 * The pin's point, at 50, 98 of its square, lands at 72, 60.9: above the middle of the tile, whose
 * box begins at 84. The glow takes the pin's colour.
 */
const floating = (pinColor: string, standing: string) =>
  `<defs>${glow('below', pinColor, 0.5)}</defs><ellipse cx="72" cy="196" rx="66" ry="40" fill="url(#below)"/>${landTile(standing, { x: 4, y: 84, size: 136 })}${pin(pinColor, { x: 44, y: 6, size: 56 })}`;

/** Spread evenly, but without a pattern that the eye would find. */
const stars = Array.from({ length: 70 }, (_, at) => {
  const x = ((at * 0.7548776662) % 1) * WIDTH;
  // Keeps the stars in the upper 80 percent. Star 2 has a remainder of about 0.14 and so stands
  // about 11 percent down.
  const y = ((at * 0.569840296) % 1) * HEIGHT * 0.8;
  return `<circle cx="${x.toFixed(1)}" cy="${y.toFixed(1)}" r="${0.6 + (at % 3) * 0.35}" fill="#fff" opacity="${0.16 + (at % 4) * 0.12}"/>`;
}).join('');

/**
 * The centre lies far down, so what shows is the cap of the circle, whose top is at 920 - 400 =
 * 520.
 */
const horizon = { longitude: 60, latitude: -32, x: 180, y: 920, radius: 400 };
/**
 * Repeats the x and y of the view above as SVG attributes. Both must change together, or the land
 * and its net slide off the painted circle.
 */
const horizonCircle = 'cx="180" cy="920"';

/** The upper part of a world, with lines on it as the land has them. */
const world = `<defs>${gradient('world', ['#1D2262', '#12153F', colors.ground])}${glow('rim', colors.second, 0.5)}</defs><ellipse cx="180" cy="560" rx="330" ry="170" fill="url(#rim)"/><circle ${horizonCircle} r="402" fill="#5560D8"/><circle ${horizonCircle} r="400" fill="url(#world)"/>${within(horizon, `<path d="${landOn(horizon)}" fill="#343A94" stroke="#5A62CC"/>`)}<path d="${netOn(horizon, 10)}" fill="none" stroke="#7C84D0" stroke-opacity=".28"/>`;

/**
 * Here size is a factor, not a width. The shape is 84 wide and reaches down to 40, so the largest
 * cloud, at 330, 84 with 1.6, ends at about 464 and 148, inside the sky of 500 x 160.
 */
const cloud = (x: number, y: number, size: number, opacity: number) =>
  `<path transform="translate(${x} ${y}) scale(${size})" d="M10 40Q0 40 0 30 0 20 12 20 14 6 30 6 40 6 45 15 60 8 68 22 84 20 84 31 84 40 74 40Z" fill="${colors.quiet}" opacity="${opacity}"/>`;

/**
 * Names may hold further folders, which continue the path given here. In the loading picture the
 * world comes after the stars and so covers those behind it.
 */
export const land = inFolder('src/static/Orbisfeld/images', {
  'landLoading3.png': picture(WIDTH, HEIGHT, ground + stars + world, 2),
  'sky.png': picture(
    500,
    160,
    cloud(20, 70, 1.3, 0.1) + cloud(190, 20, 0.9, 0.14) + cloud(330, 84, 1.6, 0.08),
    2,
  ),
  'point01.png': picture(144, 230, floating(colors.coin, 'house-with-garden')),
  'point02.png': picture(144, 230, floating(colors.action, 'deciduous-tree')),

  'map1.png': globe(MAP_LOOKS.standard),
  'map2.png': globe(MAP_LOOKS.night),
  'orbisfeld/svg/exit-app.png': picture(25, 25, sign('sign-out-bold', { x: 1, y: 1, size: 23 })),
  'orbisfeld/svg/zoomOut.png': picture(
    30,
    30,
    sign('globe-hemisphere-east-fill', { x: 1, y: 1, size: 28 }),
  ),
  'orbisfeld/svg/zoomIn.png': picture(30, 30, sign('grid-nine-fill', { x: 1, y: 1, size: 28 })),
  'orbisfeld/my-location1.png': disc(sign('crosshair-bold', onDisc)),
  'orbisfeld/location_control4.png': picture(
    45,
    45,
    `<ellipse cx="22.500" cy="41.500" rx="8" ry="2.500" fill="${colors.shadow}" opacity=".5"/>${pin(colors.coin, { x: 2.5, y: 1, size: 40 })}`,
  ),
  'orbisfeld/upgrade2.png': disc(sign('arrows-clockwise-bold', onDisc)),

  'orbisfeld/svg/orbisfeld_purchase.png': disc(
    landTile('house-with-garden', { x: 8, y: 5, size: 34 }),
    colors.action,
  ),
  'purchaseLbKovaIcon.png': disc(landTile('castle', { x: 8, y: 5, size: 34 }), colors.second),
  'lbKovaIcon.png': picture(35, 35, letterCoin('b', colors.secondText, { size: 35 })),
  'orbisfeld/menu.png': picture(
    60,
    60,
    `<circle cx="30" cy="30" r="25" fill="${colors.line}"/>${sign('list-bold', { x: 16, y: 16, size: 28 })}`,
  ),
  'orbisfeld/info.png': picture(30, 35, sign('map-trifold-fill', { x: 1, y: 3.5, size: 28 })),
  'lbKovaHistory.png': picture(
    30,
    35,
    sign('clock-counter-clockwise-bold', { x: 1, y: 3.5, size: 28 }),
  ),
  'orbisfeld/setting.png': picture(30, 35, sign('gear-six-fill', { x: 1, y: 3.5, size: 28 })),
  'orbisfeld/setting-dark.png': picture(
    35,
    35,
    sign('gear-six-fill', { x: 1.5, y: 1.5, size: 32, color: colors.action }),
  ),
  'orbisfeld/certificate.png': picture(
    30,
    30,
    sign('certificate-fill', { x: 1, y: 1, size: 28, color: colors.coin }),
  ),
  'orbisfeld/empty.png': picture(
    80,
    80,
    `<ellipse cx="40" cy="72" rx="28" ry="5" fill="${colors.shadow}" opacity=".5"/>${emoji('desert-island', { x: 6, y: 4, size: 68 })}`,
  ),
});
