/*
 * Composes SVG strings into pictures and collects them in one record that maps file paths to
 * drawings. Small helpers return either bare SVG text or a finished picture. The bare text can be
 * reused, as the jewel frame is, both alone and enlarged under its gems. One table of slots drives
 * the empty places, the single jewels and the six popup icons, so a change to it reaches all of
 * them.
 */
import { colors } from '@/config/theme';
import { inFolder, picture } from '../drawing';
import { ground, HEIGHT, WIDTH } from '../ground';
import { gem, ZIBU } from '../motifs';
import { emoji, glow, gradient, recolor, sign } from '../svg';

/** Spread evenly over the upper part of the sky, but without a pattern that the eye would find. */
const stars = Array.from({ length: 60 }, (_, at) => {
  // The remainder by 1 keeps the part after the point: stars 1, 2 and 3 stand at about 0.755,
  // 0.510 and 0.265 of the width. Nothing is random, so each run gives the same sky.
  const x = ((at * 0.7548776662) % 1) * WIDTH;
  const y = ((at * 0.569840296) % 1) * HEIGHT * 0.56;
  // Takes four values in turn, 0.18, 0.30, 0.42 and 0.54. The radius below has a cycle of three,
  // so a pair of size and strength returns after 12 stars.
  const strength = 0.18 + (at % 4) * 0.12;
  return `<circle cx="${x.toFixed(1)}" cy="${y.toFixed(1)}" r="${0.6 + (at % 3) * 0.35}" fill="#fff" opacity="${strength}"/>`;
}).join('');

const ring = (radius: number, strength: number) =>
  `<circle cx="190" cy="190" r="${radius}" fill="none" stroke="${colors.quiet}" stroke-opacity="${strength}"/>`;
/**
 * The places are absolute, so each planet is set on its ring by hand. The one at 125, 125 is 65
 * left of and above the centre, about 92 away, which is the inner ring; the other two are about
 * 128 away. A ring with a new radius leaves its planets behind.
 */
const planet = (x: number, y: number, radius: number, color: string) =>
  `<circle cx="${x}" cy="${y}" r="${radius}" fill="${color}"/>`;

/** The light and the rings around the picture in the middle of the page. */
const orbits =
  `<defs>${glow('lamp', colors.second, 0.5)}</defs><circle cx="190" cy="190" r="190" fill="url(#lamp)"/>` +
  ring(92, 0.2) +
  ring(128, 0.12) +
  ring(168, 0.07) +
  planet(125, 125, 3.5, colors.coin) +
  planet(314, 158, 2.6, colors.action) +
  planet(72, 240, 2.2, colors.second);

/** The rim of a world. Its highest point is 12 below the picture's top. */
const world = `<defs>${gradient('world', ['#20256C', '#14184A', colors.ground])}</defs><circle cx="180" cy="717" r="712" fill="#5560D8" opacity=".18"/><circle cx="180" cy="717" r="705" fill="#4A50C4"/><circle cx="180" cy="719" r="705" fill="url(#world)"/>`;

/** An island that floats in the sky, with something on it. */
const island = (standing: string) =>
  picture(
    130,
    130,
    `<defs>${gradient('turf', ['#52D6A8', '#2BA483'])}${gradient('earth', ['#7D5BC4', '#3B2C86'])}</defs>
    <path d="M10 80Q14 96 30 103 36 116 50 118 58 129 70 124 84 122 90 110 108 106 120 80Z" fill="url(#earth)"/>
    <path d="M22 92Q34 98 36 108M62 98Q64 112 60 122M98 92Q90 98 88 110" stroke="#2A1F66" stroke-opacity=".5" stroke-width="2.400" fill="none" stroke-linecap="round"/>
    <ellipse cx="65" cy="80" rx="58" ry="15" fill="url(#turf)"/><ellipse cx="65" cy="77" rx="50" ry="10.500" fill="#6BEBC0" opacity=".4"/>${standing}`,
  );

/**
 * Its box ends at 4 + 68 = 72, below the turf's upper edge at 80 - 15 = 65, so the house stands on
 * the grass and not behind it.
 */
const house = recolor(emoji('house', { x: 29, y: 4, size: 68 }), {
  '#00f397': '#3FBF95',
  '#83cbff': '#FFE08A',
  '#f8312f': '#F2545F',
});

/**
 * Each x and y is the upper left corner of a square in the frame's own units. The order matters:
 * jewels are numbered by it, and the popup fills the slots from the first one on.
 */
const SLOTS = [
  { x: 8, y: 30, size: 13, color: '#FF7FB6' },
  { x: 21, y: 10, size: 13, color: colors.coin },
  { x: 42, y: 10, size: 13, color: '#6FB4FF' },
  { x: 55, y: 30, size: 13, color: '#B5E35C' },
  { x: 27, y: 33, size: 21, color: ZIBU },
] as const;

/** A jewel leaves a little room around itself, so that the edge of its slot shows. */
const inSlot = (size: number) => ({ x: size * 0.08, y: size * 0.1, size: size * 0.84 });

/**
 * The outline is drawn on a square of 100 and scaled down. The first slot, 13 wide, gets a jewel
 * of 10.92 at 9.04, 31.3, thus a scale of 0.1092, which also thins the stroke of 7 to about 0.76.
 */
const emptySlot = ({ x, y, size }: (typeof SLOTS)[number]) => {
  const inside = inSlot(size);
  return `<path transform="translate(${x + inside.x} ${y + inside.y}) scale(${inside.size / 100})" d="M24 14H76L98 42 50 92 2 42Z" fill="#14163F" stroke="#5158B8" stroke-width="7" stroke-linejoin="round"/>`;
};

/**
 * The dashed line bends at the centres of the four small slots, such as 8 + 6.5 = 14.5 and 30 +
 * 6.5 = 36.5 for the first. Its points are written out, so they must follow when a slot moves. The
 * slots come last and cover the line where they lie.
 */
const frame = `<defs>${gradient('frame', ['#2E3379', '#20245C'])}</defs><rect x=".750" y=".750" width="73.500" height="61.500" rx="16" fill="url(#frame)" stroke="#3F469A" stroke-width="1.500"/><path d="M14.500 36.500 27.500 16.500H48.500L61.500 36.500" fill="none" stroke="#5158B8" stroke-width="1.500" stroke-dasharray="1 3.500" stroke-linecap="round"/>${SLOTS.map(emptySlot).join('')}`;

/**
 * These pictures are as large as their slot and leave out its x and y, so a jewel fits when it is
 * laid exactly over the slot. Names count from 1, the index from 0.
 */
const jewels = SLOTS.map(({ size, color }, at) => [
  `jewel-${at + 1}.png`,
  picture(size, size, gem(color, inSlot(size))),
]);

/** The frame with its first jewels, for the popup. */
const withJewels = (count: number) => {
  // A count of 0 gives an empty list and so the bare frame; 5 fills every slot.
  const collected = SLOTS.slice(0, count).map(({ x, y, size, color }) => {
    const inside = inSlot(size);
    return gem(color, { x: x + inside.x, y: y + inside.y, size: inside.size });
  });
  // The frame of 75 x 63 grows to about 85 x 71.4. The 8.6 left of the height are shared by the
  // shift of 4.3, which centres it.
  return picture(
    85,
    80,
    `<g transform="translate(0 4.300) scale(1.133)">${frame}${collected.join('')}</g>`,
  );
};

/**
 * One more picture than there are slots, because the empty frame counts too. The list is written
 * out and does not grow with the table.
 */
const popupIcons = [0, 1, 2, 3, 4, 5].map((count) => [
  `icon-${count}-jewel.png`,
  withJewels(count),
]);

/** The coloured plate before an entry of the drawer. */
const plate = (name: string, from: string, to: string) =>
  picture(
    25,
    25,
    `<defs>${gradient('plate', [from, to])}</defs><rect width="25" height="25" rx="8" fill="url(#plate)"/>${sign(name, { x: 4.5, y: 4.5, size: 16, color: '#FFFFFF' })}`,
  );

export const home = {
  ...inFolder('src/static/images', {
    'background-new.png': picture(WIDTH, HEIGHT, ground + stars, 2),
  }),
  ...inFolder('src/static/images/home', {
    'orbits.png': picture(380, 380, orbits, 2),
    'world.png': picture(WIDTH, 440, world, 2),
    'icon-home.png': island(
      emoji('evergreen-tree', { x: 6, y: 38, size: 38 }) +
        house +
        emoji('deciduous-tree', { x: 92, y: 48, size: 30 }),
    ),
    'waiting.png': island(
      emoji('identification-card', { x: 22, y: 16, size: 66 }) +
        emoji('hourglass-not-done', { x: 68, y: 36, size: 42 }),
    ),
    'share.png': picture(
      60,
      50,
      `<rect width="60" height="50" rx="16" fill="${colors.action}"/>${sign('share-network-fill', { x: 16, y: 11, size: 28, color: colors.onAction })}`,
    ),
  }),
  ...inFolder('src/static/images_v2', {
    'drawer-profile.png': plate('user-fill', '#A48BFF', '#7A5AF0'),
    'drawer-whitepaper.png': plate('file-text-fill', '#6FB4FF', '#3F7FD0'),
    'drawer-faq.png': plate('question-bold', '#FF9C8A', '#E8695A'),
    'drawer-settings.png': plate('gear-six-fill', '#8C93C8', '#5D64A8'),
  }),
  ...inFolder('src/static/images/ads/kycad', {
    'jewel-slots.png': picture(75, 63, frame),
    ...Object.fromEntries([...jewels, ...popupIcons]),
  }),
  ...inFolder('src/static/images/attendance', {
    'attendance_notice_bt.png': picture(
      50,
      50,
      `<circle cx="25" cy="25" r="25" fill="${colors.action}"/>${emoji('spiral-calendar', { x: 9, y: 8, size: 32 })}`,
    ),
  }),
};
