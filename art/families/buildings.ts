/*
 * Draws one night scene for each building number. Each home is a string of SVG, joined from emoji
 * that stand on the ground line and from houses described as blocks; what comes later in the
 * string covers what comes before. The scene function tints that string towards the sky's colour
 * and lays it over sky, stars, a far hill and the lawn. A home's place in the list gives its file
 * name, so one inserted in the middle renumbers all that follow.
 */
import { FIRST_BUILDING } from '@/config/game/gameIds';
import { colors } from '@/config/theme';
import { BASE, type Block, type Colors, house, LIT, MIDDLE } from '../buildings/house';
import { type Drawing, inFolder, picture } from '../drawing';
import { emoji, mix, recolor, tinted } from '../svg';

const WIDTH = 290;
const HEIGHT = 350;

/**
 * The bottom of a thing's box lies at BASE + `lower` + 4. The tulip at 40 with size 30 and `lower`
 * 26 spans 25 to 55 across and ends at BASE + 30. A negative `lower` lifts a thing off the ground,
 * as the helicopter's -170 does.
 */
type Standing = [name: string, x: number, size: number, lower?: number];

/** Places things on the ground: `x` is the middle of each, `lower` moves it towards the viewer. */
const around = (things: readonly Standing[]) =>
  things
    .map(([name, x, size, lower = 0]) =>
      emoji(name, { x: x - size / 2, y: BASE + lower + 4 - size, size }),
    )
    .join('');

/**
 * Fixes the roof first, so that the homes below can name a block by its roof and give only its
 * measures. Without `aside` the block holds undefined there.
 */
const part =
  (roof: Block['roof']) =>
  (width: number, floors: number, aside?: number): Block => ({ roof, width, floors, aside });
const gable = part('gable');
const hip = part('hip');
const flat = part('flat');
const spire = part('spire');
const dome = part('dome');
const wall = part('wall');
const eaves = part('eaves');
const temple = part('temple');

const wood: Colors = { wall: '#B07A4F', roof: '#7A4B32' };
const brick: Colors = { wall: '#E3B98F', roof: '#D9545F' };
const blue: Colors = { wall: '#DDE3F5', roof: '#4D6BD1' };
const white: Colors = { wall: '#F1ECE2', roof: '#8C93B8' };
const stone: Colors = { wall: '#B9BEDA', roof: '#7C6BD6' };
const red: Colors = { wall: '#F1ECE2', roof: '#C9404F' };
const pearl: Colors = { wall: '#F4EFFF', roof: '#3CB8A0' };
/**
 * The roof must be the coin colour itself: `dusk` looks it up by its exact value, and any other
 * gold would be dimmed as much as the walls.
 */
const gold: Colors = { wall: '#FFEBB8', roof: colors.coin };
const crystal: Colors = { wall: '#CFF5EC', roof: '#8B6CFF' };

/**
 * Trees stand at both sides to leave the middle to the house. The left one, 84 wide around 28,
 * begins at -14, so the picture's edge cuts it.
 */
const trees: Standing[] = [
  ['evergreen-tree', 28, 84],
  ['evergreen-tree', 264, 70],
];
const oaks: Standing[] = [
  ['deciduous-tree', 26, 90],
  ['deciduous-tree', 266, 80],
];
const palms: Standing[] = [
  ['palm-tree', 26, 104],
  ['palm-tree', 264, 92],
];
/**
 * They stand lower than the trees and so look nearer. Add them after the house, or it would cover
 * them.
 */
const flowers: Standing[] = [
  ['tulip', 40, 30, 26],
  ['tulip', 62, 26, 30],
  ['tulip', 228, 26, 30],
  ['tulip', 250, 30, 26],
];
const fountains: Standing[] = [
  ['fountain', 46, 56, 32],
  ['fountain', 244, 56, 32],
];

/**
 * The keys are the emoji's own colours: its browns turn blue and its bright green duller, to look
 * distant. The two mountains overlap between 140 and 179, and a home puts them first, behind its
 * house.
 */
const mountains = recolor(
  around([
    ['snow-capped-mountain', 64, 230],
    ['snow-capped-mountain', 238, 196],
  ]),
  { '#8c5543': '#6F78B8', '#7d4533': '#5C64A4', '#00d26a': '#3E8F5A' },
);

/**
 * Reaches from -10 to 114, past the left edge, so it seems to go on outside the picture. The swan
 * has to follow it in the string to swim on top.
 */
const pond = `<ellipse cx="52" cy="318" rx="62" ry="13" fill="#6FB4FF"/>`;

/** Enlarges small houses, or the character in front of them would hide them. */
const near = (size: number, drawn: string) =>
  `<g transform="translate(${MIDDLE * (1 - size)} ${BASE * (1 - size)}) scale(${size})">${drawn}</g>`;

/** Without its moon, which would look like a ponytail of the character in front of it. */
const tent = recolor(around([['tent', 145, 220]]), { '#ffb02e': 'none' });

/** In the order of the building numbers: each level's home is grander than the last. */
const homes: string[] = [
  around(trees) +
    tent +
    around([
      ['fire', 40, 40, 30],
      ['wood', 254, 44, 32],
    ]),
  around([
    ['palm-tree', 238, 104],
    ['hut', 122, 224],
    ['wood', 34, 44, 28],
  ]),
  around(trees) + near(1.5, house(wood, [gable(130, 1)])) + around([['wood', 258, 44, 32]]),
  around(oaks) + near(1.5, house(brick, [gable(120, 1)])) + around(flowers),
  around(oaks) + near(1.25, house(blue, [gable(58, 1, 76), gable(96, 1)])) + around(flowers),
  around(trees) + near(1.25, house(brick, [gable(150, 2)])) + around(flowers),
  around(oaks) + near(1.2, house(blue, [hip(170, 2)])) + around([['automobile', 234, 84, 38]]),
  around(oaks) + near(1.2, house(red, [hip(180, 1), gable(110, 2)])) + around(flowers),
  near(1.1, house(brick, [gable(70, 2, 85), gable(100, 3)])) +
    around([
      ['potted-plant', 40, 40, 30],
      ['potted-plant', 250, 40, 30],
    ]),
  around(oaks) +
    near(1.15, house(wood, [hip(220, 1), gable(120, 2)])) +
    around([
      ['ewe', 44, 56, 38],
      ['sheaf-of-rice', 252, 50, 34],
    ]),
  around(palms) +
    near(1.2, house(white, [flat(210, 1), flat(130, 2)])) +
    around([['sport-utility-vehicle', 236, 84, 40]]),
  around(palms) + house(white, [flat(80, 2, 90), flat(150, 4)]) + around(flowers),
  mountains + near(1.05, house(wood, [gable(190, 3)])) + around(trees),
  around(oaks) + near(1.1, house(stone, [hip(230, 2), gable(90, 3)])) + around(flowers),
  around(oaks) + house(red, [hip(64, 3, 90), gable(116, 4)]) + around(flowers),
  around(oaks) + near(1.1, house(white, [hip(240, 2), temple(96, 2)])) + around(flowers),
  house(blue, [hip(64, 4, 94), temple(124, 3)]) + around(fountains),
  house(stone, [flat(60, 4, 90), flat(120, 6)]) + around(palms),
  house(blue, [flat(74, 6, 84), flat(94, 4)]) + around([['helicopter', 146, 70, -170], ...flowers]),
  around(trees) + near(1.15, house(red, [eaves(190, 1), eaves(140, 3)])) + around(flowers),
  around(trees) +
    house(red, [eaves(60, 3, 90), eaves(120, 5)]) +
    pond +
    around([['swan', 50, 44, 34]]),
  around(trees) + house(stone, [hip(220, 3), spire(44, 4, 104)]) + around(flowers),
  house(blue, [hip(140, 3), spire(44, 3, 100), spire(36, 5, 60)]) + around(fountains),
  around(trees) + house(stone, [wall(34, 3, 62), wall(54, 5, 106), wall(90, 4)]),
  house(stone, [wall(28, 2, 71), wall(46, 4), spire(34, 5, 40), spire(46, 4, 108)]) +
    around(flowers),
  house(pearl, [flat(40, 2, 68), dome(40, 3, 108), dome(96, 3)]) + around(palms),
  house(pearl, [dome(46, 3, 71), dome(36, 4, 112), dome(96, 4)]) + around(fountains),
  house(gold, [dome(44, 3, 72), spire(40, 4, 114), temple(100, 4)]) +
    around([
      ['peacock', 42, 64, 40],
      ['peacock', 248, 64, 40],
    ]),
  house(crystal, [spire(40, 4, 110), spire(44, 5, 68), dome(92, 5)]) + around(fountains),
  house(gold, [dome(46, 4, 70), spire(38, 5, 112), dome(94, 5)]) + around(fountains),
];

/**
 * The lawn and the far hill don't pass through `atNight`, so their colours are subdued here by
 * mixing.
 */
const lawn = mix('#3CB878', colors.ground, 0.62);
const sky = colors.raised;
const far = mix(colors.second, sky, 0.7);

const stars = [
  [24, 40],
  [66, 84],
  [100, 26],
  [196, 30],
  [232, 76],
  [268, 34],
  [22, 132],
  [272, 128],
].map(([x, y]) => `<circle cx="${x}" cy="${y}" r="1.600"/>`);

/** Dims all colours, because the character stands in front. Windows stay bright, and gold nearly so. */
const dusk: Record<string, number> = { [LIT]: 0, [colors.coin]: 0.15 };
/**
 * The `??` matters: lit windows have the amount 0, which `||` would take for a missing entry and
 * replace by 0.34. Colours without an entry in `dusk` get that 0.34.
 */
const atNight = (drawn: string) => tinted(drawn, sky, (color) => dusk[color] ?? 0.34);

/**
 * The shapes are written for 290 by 350 and don't follow WIDTH and HEIGHT. The lawn's upper edge
 * is a curve whose control point is 12 above BASE, so it rises 6 in the middle. At a scale of 1.5
 * the file has 435 by 525 pixels.
 */
const scene = (standing: string) =>
  picture(
    WIDTH,
    HEIGHT,
    `<rect width="290" height="350" fill="${sky}"/><circle cx="145" cy="140" r="120" fill="#fff" opacity=".05"/><g fill="#fff">${stars.join('')}</g><path d="M0 250Q70 200 150 236T290 216V350H0Z" fill="${far}"/><path d="M0 ${BASE}Q145 ${BASE - 12} 290 ${BASE}V350H0Z" fill="${lawn}"/>${atNight(standing)}`,
    1.5,
  );

const scenes: Record<string, Drawing> = Object.fromEntries(
  homes.map((standing, at) => [`background${FIRST_BUILDING + at}.png`, scene(standing)]),
);

export const buildings = inFolder('src/views/velmo/static/backgrounds', scenes);
