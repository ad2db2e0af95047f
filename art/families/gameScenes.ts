/*
 * Draws the larger pictures of the game, from the loading screen and the rank shields to the
 * pictures for upgrades, fights and walks, and one animated gift. Some helpers return a finished
 * picture, while the scenes are strings of markup that get their canvas only in the table at the
 * end. Everything is painted from back to front, so the order within a list decides what covers
 * what. The night landscape also relies on shared colours: the house is first recoloured to them
 * and then darkened by a function that recognises them.
 */
import { colors } from '@/config/theme';
import { LIT } from '../buildings/house';
import { athletes, players } from '../character/people';
import { film, inFolder, picture } from '../drawing';
import { ground, HEIGHT, lights, WIDTH } from '../ground';
import { dolCoin, gem, mark, star, ZIBU } from '../motifs';
import { emoji, glow, lettering, mix, place, recolor, sign, tinted } from '../svg';

/**
 * What tells one rank from another. The optional parts build up: a crown rearranges the shield,
 * and a stone brings the wings with it.
 */
interface Rank {
  /**
   * Fills the inside of the shield and, mixed with white, the wings.
   */
  light: string;
  /**
   * The rim of the shield, and also its stars or the bar that replaces them.
   */
  deep: string;
  /** The place of each star, from 0 to 100 across the picture. */
  stars: readonly number[];
  /**
   * The crown's colour. Having a crown also lowers the top of the shield and lifts a star that
   * stands at exactly 50.
   */
  crown?: string;
  /** The colour of the stone at the foot. Ranks that have one also have wings. */
  stone?: string;
}

/**
 * The left wing, on the same square of 100 as the shield. Its root at x 30 lies within the shield,
 * whose edge is at 18, so the shield hides the joint.
 */
const wing = (color: string) =>
  `<path d="M30 40Q12 38 2 20 0 44 12 56 6 56 4 54 8 72 30 74Z" fill="${color}"/>`;

/** Each rank's shield has all that the lower ones have, and something more. */
function rank({ light, deep, stars, crown, stone }: Rank) {
  const wings = wing(mix(light, '#FFFFFF', 0.35));
  // A crown reaches from 0 down to 20, so the tip of the shield moves from 8 to 16 and ends up
  // behind it.
  const top = crown ? 16 : 8;
  // Three stars stand only 15.5 apart, at 34.5, 50 and 65.5, and therefore shrink from 22 to 17.
  const size = stars.length > 2 ? 17 : 22;
  // `stars` holds centres, while `star` takes a left edge. With a crown and three stars the middle
  // one gets x 50 - 8.5 = 41.5 and y 32, which is 11 above its neighbours. Only the exact value 50
  // is lifted.
  const onShield = stars.map((x) =>
    star(deep, { x: x - size / 2, y: crown && x === 50 ? 32 : 43, size }),
  );
  // Takes the place of the stars for a rank whose list is empty, as with iron.
  const bar = `<path d="M36 50H64" stroke="${deep}" stroke-width="9" stroke-linecap="round"/>`;
  // From back to front: wings, rim, inside, a lighter left half, stars or bar, crown, stone. The
  // second wing is the first one mirrored, where x becomes 100 - x. Parts that a rank lacks are
  // dropped before joining.
  const drawn = [
    stone && `${wings}<g transform="matrix(-1 0 0 1 100 0)">${wings}</g>`,
    `<path d="M50 ${top} 82 20V52Q82 80 50 96 18 80 18 52V20Z" fill="${deep}"/>`,
    `<path d="M50 ${top + 8} 74 26V52Q74 72 50 86 26 72 26 52V26Z" fill="${light}"/>`,
    '<path d="M50 24V86Q26 72 26 52V26Z" fill="#fff" opacity=".22"/>',
    stars.length ? onShield.join('') : bar,
    crown && `<path d="M32 20 28 1 41 10 50 0 59 10 72 1 68 20Z" fill="${crown}"/>`,
    stone && `<path d="M36 66H64L50 82Z" fill="${stone}"/>`,
  ];
  // Scales the square of 100 down to the 45 of the canvas, so that everything above can keep its
  // round numbers.
  return picture(45, 45, place(drawn.filter(Boolean).join(''), { size: 45 }));
}

/** The background of an item while the game tells how its upgrade went. */
const stage = (color: string, deep: string, detail: string) => {
  // Twelve triangles from the middle, 30 degrees apart. Each is 60 wide at a distance of 220,
  // which makes about 15 degrees, so rays and gaps are nearly equal. Their outer ends lie beyond
  // the mask's radius of 180 and never show.
  const rays = Array.from(
    { length: 12 },
    (_, at) => `<path d="M180 180 150 -40H210Z" transform="rotate(${at * 30} 180 180)"/>`,
  );
  // The mask is white in its middle and fades outwards, and the rays fade with it. The deep disc
  // then covers the point where they meet. `detail` comes last and may overlap the disc's rim.
  return picture(
    360,
    360,
    `<defs>${glow('fading', '#FFFFFF', 1)}<mask id="light"><circle cx="180" cy="180" r="180" fill="url(#fading)"/></mask></defs><g mask="url(#light)"><g fill="${color}" opacity=".5">${rays.join('')}</g></g><circle cx="180" cy="180" r="118" fill="${color}" opacity=".16"/><circle cx="180" cy="180" r="92" fill="${deep}"/><circle cx="180" cy="180" r="92" fill="none" stroke="${color}" stroke-width="5"/>${detail}`,
    1.5,
  );
};

/** A frame as wide as the window, in which the app writes stars or numbers. */
const plate = (height: number, color: string, width: number) =>
  picture(
    360,
    height,
    `<rect x="${180 - width / 2}" y="3" width="${width}" height="${height - 6}" rx="${Math.min(18, height / 2 - 3)}" fill="${colors.raised}" stroke="${color}" stroke-width="3"/>`,
    2,
  );

/**
 * With its outline the disc reaches 25.5 from the middle, which leaves 45 - 25.5 = 19.5 empty at
 * each side. The sign is centred: 32 + 26 / 2 = 45.
 */
const closeButton = (color: string) =>
  picture(
    90,
    90,
    `<circle cx="45" cy="45" r="24" fill="${colors.raised}" stroke="${color}" stroke-width="3"/>${sign('x-bold', { x: 32, y: 32, size: 26 })}`,
  );

const starIcon = (color: string) => picture(40, 40, star(color, { size: 40 }));

/**
 * `inside` uses the coordinates of the whole ribbon, so it has to be placed for the given width: a
 * trophy of 50 on a width of 183 starts at (183 - 50) / 2 = 66.5. The width must exceed 48,
 * because the band is that much narrower.
 */
const ribbon = (width: number, color: string, inside: string) => {
  const deep = mix(color, colors.ground, 0.4);
  // The left tail with its notch. It runs to x 40 and the band starts at 24, so the band covers
  // its inner end.
  const end = `<path d="M0 14H40V50H0L12 32Z" fill="${deep}"/>`;
  // The mirrored tail turns x into width - x and thus follows any width. Both tails come before
  // the band, which has to lie over them.
  return picture(
    width,
    54,
    `${end}<g transform="matrix(-1 0 0 1 ${width} 0)">${end}</g><rect x="24" y="5" width="${width - 48}" height="38" rx="6" fill="${color}"/>${inside}`,
  );
};

/**
 * The side wall is drawn first, from y 34 down to 58 + 30 = 88, just within the height of 90. The
 * ellipses then close it at the top.
 */
const pedestal = (top: string, side: string, rim: string) =>
  picture(
    240,
    90,
    `<path d="M10 34V58A110 30 0 0 0 230 58V34Z" fill="${mix(side, colors.ground, 0.35)}"/><ellipse cx="120" cy="34" rx="110" ry="31" fill="${side}"/><ellipse cx="120" cy="30" rx="96" ry="25" fill="${top}"/><ellipse cx="120" cy="30" rx="70" ry="17" fill="none" stroke="${rim}" stroke-width="3"/>`,
    2,
  );

/** Rays that fade outwards and a few stars, behind what a screen of the game is about. */
const rays = () => {
  // Each entry is x, y and radius. All of them keep at least 170 away from the middle at 195, 195,
  // which leaves room for what the screen shows there.
  const stars = [
    [34, 96, 1.6],
    [66, 40, 1.1],
    [22, 206, 1.1],
    [52, 300, 1.5],
    [118, 24, 1.3],
    [338, 60, 1.5],
    [364, 150, 1.1],
    [352, 262, 1.6],
    [300, 340, 1.2],
    [272, 20, 1.1],
    [96, 352, 1.1],
  ].map(([x, y, r]) => `<circle cx="${x}" cy="${y}" r="${r}"/>`);
  // These reach 305 from the middle, farther than the corners at about 276, so no end of a beam
  // can be seen.
  const beams = Array.from(
    { length: 12 },
    (_, at) => `<path d="M195 195 165 -110H225Z" transform="rotate(${at * 30} 195 195)"/>`,
  );
  // Only the beams are inside the mask. The stars stay outside it, or they would vanish near the
  // edge, where the beams have faded.
  return picture(
    390,
    390,
    `<defs>${glow('fading', '#FFFFFF', 1)}<mask id="light"><circle cx="195" cy="195" r="195" fill="url(#fading)"/></mask></defs><g mask="url(#light)"><g fill="${colors.second}" opacity=".24">${beams.join('')}</g></g><g fill="${colors.text}" opacity=".6">${stars.join('')}</g>`,
    1.5,
  );
};

/**
 * `drawn` is placed on the canvas of 120. Both badges keep it above the middle, ending at 16 + 36
 * = 52 and 14 + 38 = 52, so the lower half stays empty. The outline's outer edge, 56.5 + 1.5,
 * meets that of the disc.
 */
const walkBadge = (color: string, drawn: string) =>
  picture(
    120,
    120,
    `<circle cx="60" cy="60" r="58" fill="${mix(color, colors.ground, 0.72)}"/><circle cx="60" cy="60" r="56.500" fill="none" stroke="${color}" stroke-width="3"/>${drawn}`,
  );

/** A gift that shakes and then rests, on a canvas of 55 x 60. */
export const giftFrames = Array.from({ length: 24 }, (_, at) => {
  // Goes from 0 to 1 during frames 0 to 16 and then stays at 1, so the last eight frames, 16 to
  // 23, show the gift at rest.
  const time = Math.min(1, at / 16);
  // Two full swings that die down. In frame 2 the time is 0.125, the sine is 1 and the lean is 9 x
  // 0.875, about 7.9 degrees. The last factor is 0 at the end, so the gift stops upright, and the
  // film can begin again without a jump.
  const lean = Math.sin(time * Math.PI * 4) * 9 * (1 - time);
  // The absolute value turns one wave into two hops. In frame 4 the hop is 5 x 0.75 = 3.75; it is
  // subtracted from y, which lifts the gift.
  const hop = Math.abs(Math.sin(time * Math.PI * 2)) * 5 * (1 - time);
  // The gift tilts around the middle of its foot: 3.5 + 48 / 2 = 27.5 and 8 + 48 = 56. The
  // rotation applies before the shift, so a hop goes straight up however far the gift leans.
  return `<g transform="translate(0 ${-hop}) rotate(${lean} 27.500 56)">${emoji('wrapped-gift', { x: 3.5, y: 8, size: 48 })}</g>`;
});

/**
 * Serves as a fill and as a key in `dusk`, which compares colours as exact strings. Lawn, step and
 * hill blend only while they all take this constant.
 */
const HILL = mix(colors.second, colors.ground, 0.84);

/**
 * Mixes each colour into that of the ground by `part`, apart from two: the lit window changes by
 * just 0.1 and the hill's colour by 0. That 0 is why `??` is used, as `||` would replace it with
 * `part`. The house must have its new colours before it comes here, or neither exception would
 * apply to it.
 */
const dusk = (drawn: string, part: number) =>
  tinted(drawn, colors.ground, (color) => ({ [LIT]: 0.1, [HILL]: 0 })[color] ?? part);

/** Lights the house's window and gives its lawn and step the colour of the hill. */
const houseAtNight = { '#83cbff': LIT, '#00f397': HILL, '#d3d3d3': HILL };

/** Drawn before the hill, whose edge then hides the foot: nothing floats above the ground. */
const behindHill = (name: string, x: number, foot: number, size: number, part = 0.5) =>
  dusk(recolor(emoji(name, { x: x - size / 2, y: foot - size * 0.94, size }), houseAtNight), part);

/** They stay below the cards and texts that the loading screen shows. */
const hills = [
  '<g transform="translate(0 44)">',
  behindHill('evergreen-tree', 56, 647, 58),
  behindHill('evergreen-tree', 92, 637, 42, 0.6),
  behindHill('evergreen-tree', 330, 680, 40, 0.6),
  behindHill('house', 288, 683, 54),
  `<path d="M0 668C80 620 130 620 200 650S320 690 360 660V780H0Z" fill="${HILL}"/>`,
  `<path d="M0 712C90 676 150 700 220 716S320 700 360 664V780H0Z" fill="${mix(colors.second, colors.ground, 0.76)}"/>`,
  '</g>',
].join('');

/** The end of the game's world, above the menu. */
const horizon = [
  `<path d="M0 58C80 18 140 22 215 48S345 82 390 54V122H0Z" fill="${mix(colors.second, colors.ground, 0.88)}"/>`,
  emoji('evergreen-tree', { x: 20, y: 4, size: 44, opacity: 0.5 }),
  emoji('evergreen-tree', { x: 52, y: 16, size: 30, opacity: 0.4 }),
  emoji('evergreen-tree', { x: 336, y: 26, size: 38, opacity: 0.42 }),
  `<path d="M0 92C100 58 170 80 240 92S350 82 390 56V122H0Z" fill="${mix(colors.second, colors.ground, 0.8)}"/>`,
].join('');

/**
 * Laid out around the middle at 137: the bolt is centred there, and coin and gem both end 14 from
 * their side. The players come last and stand in front of everything.
 */
const welcome = [
  `<defs>${glow('welcome', colors.second, 0.75)}</defs><circle cx="137" cy="90" r="90" fill="url(#welcome)"/>`,
  dolCoin({ x: 14, y: 30, size: 34 }),
  gem(ZIBU, { x: 226, y: 24, size: 34 }),
  emoji('high-voltage', { x: 120, y: 0, size: 34 }),
  players,
].join('');

/**
 * The three discs of the sun add up, so its middle reaches an opacity of about 0.59. The trees
 * come after the far hill but before the meadow, which begins at y 178 at the sides and hides
 * their feet at 188 and 187. They also stick out of the picture at both sides.
 */
const workout = [
  `<rect width="360" height="248" fill="${mix(colors.second, colors.card, 0.5)}"/>`,
  `<g fill="${colors.coin}"><circle cx="180" cy="112" r="118" opacity=".1"/><circle cx="180" cy="112" r="91" opacity=".18"/><circle cx="180" cy="112" r="66" opacity=".45"/></g>`,
  `<path d="M0 150Q70 100 160 142T360 118V248H0Z" fill="${mix(colors.second, colors.ground, 0.5)}"/>`,
  emoji('deciduous-tree', { x: -22, y: 84, size: 104 }),
  emoji('deciduous-tree', { x: 286, y: 91, size: 96 }),
  `<path d="M0 178Q180 158 360 178V248H0Z" fill="${mix(colors.action, colors.ground, 0.5)}"/>`,
  `<path d="M0 214Q180 194 360 214V248H0Z" fill="${mix(colors.action, colors.ground, 0.42)}"/>`,
  athletes,
].join('');

/**
 * On the loading screen the hills come after ground and lights, since they have to cover both. The
 * gift's film takes the same canvas of 55 by 60.4 for which its frames are drawn, and the colour
 * of a card as its ground.
 */
export const gameScenes = inFolder('src/views/velmo/static', {
  'bgLoading.png': picture(WIDTH, HEIGHT, ground + lights + hills, 2),
  'welcome/welcome4.png': picture(274, 180, welcome),
  'scenery/rays.png': rays(),
  'scenery/hills.png': picture(390, 122, horizon, 2),
  'logo-velmora-login.png': picture(120, 102.9, place(mark(), { x: 15, y: 6, size: 90 })),
  'logo-text-velmora-login.png': picture(150, 50, lettering('Velmora', { x: 75, y: 37, size: 36 })),
  // The background of the game's windows: a band for the title, and the rest for text and buttons.
  'bg-notification.png': picture(
    324,
    287.8,
    `<clipPath id="card"><rect width="324" height="287.800" rx="18"/></clipPath><g clip-path="url(#card)"><rect width="324" height="288" fill="${colors.card}"/><rect width="324" height="52.300" fill="${colors.raised}"/></g><rect x=".750" y=".750" width="322.500" height="286.300" rx="17.500" fill="none" stroke="${colors.line}" stroke-width="1.500"/>`,
    2,
  ),

  'rank/rankIron.png': rank({ light: '#A3A8BF', deep: '#5E6480', stars: [] }),
  'rank/rankBronze.png': rank({ light: '#E3A06B', deep: '#9A5B33', stars: [50] }),
  'rank/rankSilver.png': rank({ light: '#E9EEFA', deep: '#98A3C2', stars: [38, 62] }),
  'rank/rankGold.png': rank({
    light: '#FFD978',
    deep: '#D9932B',
    stars: [34.5, 50, 65.5],
    crown: '#D9932B',
  }),
  'rank/rankPlatinum.png': rank({
    light: '#8FF0DC',
    deep: '#2B9C8D',
    stars: [34.5, 50, 65.5],
    crown: '#2B9C8D',
    stone: '#2B9C8D',
  }),
  'rank/rankDiamond.png': rank({
    light: '#8FD0FF',
    deep: '#4A6BE8',
    stars: [34.5, 50, 65.5],
    crown: colors.coin,
    stone: '#FFFFFF',
  }),

  'upgrading/star_gray.png': starIcon(colors.disabled),
  'upgrading/star_yellow.png': starIcon(colors.coin),
  'upgrading/star_purpel.png': starIcon(colors.second),
  'upgrading/btn-close-fail.png': closeButton(colors.danger),
  'upgrading/btn-close-success.png': closeButton(colors.action),
  'upgrading/bg-upgrade-fail.png': stage(
    colors.danger,
    mix(colors.danger, colors.ground, 0.85),
    emoji('broken-heart', { x: 152, y: 244, size: 56 }),
  ),
  'upgrading/bg-upgrade-success.png': stage(
    colors.coin,
    mix(colors.action, colors.ground, 0.8),
    emoji('sparkles', { x: 236, y: 72, size: 56 }) + emoji('sparkles', { x: 70, y: 236, size: 44 }),
  ),
  'upgrading/bg-star-fail.png': plate(53.9, colors.danger, 250),
  'upgrading/bg-star-success.png': plate(53.9, colors.coin, 250),
  'upgrading/detail-fail.png': plate(80.9, colors.danger, 300),
  'upgrading/detail-success.png': plate(80.9, colors.action, 300),
  'upgrading/icon-arrow.png': picture(
    30,
    30,
    sign('arrow-fat-lines-right-fill', { size: 30, color: colors.action }),
  ),

  'Activities/full-workout.png': picture(360, 247.5, workout, 2),
  'Activities/icon-limit.png': picture(
    14,
    14,
    sign('arrow-clockwise-bold', { size: 14, color: colors.coin }),
  ),

  'vs/iconWin.png': ribbon(
    233.1,
    colors.second,
    emoji('trophy', { x: 91.5, y: 0, size: 50 }) +
      star(colors.coin, { x: 54, y: 11, size: 26 }) +
      star(colors.coin, { x: 153, y: 11, size: 26 }),
  ),
  'vs/iconLose.png': ribbon(
    183,
    colors.disabled,
    tinted(emoji('trophy', { x: 66.5, y: 0, size: 50 }), colors.disabled, () => 0.7) +
      star(colors.faint, { x: 33, y: 11, size: 26 }) +
      star(colors.faint, { x: 124, y: 11, size: 26 }),
  ),
  'vs/pedestalWin.png': pedestal(colors.coin, mix(colors.coin, colors.ground, 0.3), '#fff'),
  'vs/pedestalLose.png': pedestal(colors.disabled, colors.line, colors.quiet),

  'walk/walkBlue.png': walkBadge(
    '#6FB4FF',
    sign('footprints-fill', { x: 42, y: 16, size: 36, color: '#6FB4FF' }),
  ),
  'walk/walkMax.png': walkBadge(colors.coin, emoji('trophy', { x: 41, y: 14, size: 38 })),

  'gif-gift-box.gif': film(55, 60.4, {
    frames: giftFrames,
    frameTime: 50,
    ground: colors.card,
    colors: 32,
    scale: 2,
  }),
});
