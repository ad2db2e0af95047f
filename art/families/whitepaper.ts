/*
 * Draws the illustrations of the whitepaper as SVG strings and puts each on a rounded panel of
 * fixed size. Coordinates are written for those sizes, so a drawing has to be adjusted when its
 * panel changes. Circular layouts share `onCircle` and the night scenes share `sky`. Shapes are
 * painted in the order in which they are joined, which is why lines and arrows come before the
 * discs that cover their ends.
 */
import { colors } from '@/config/theme';
import { portrait } from '../character/posing';
import { inFolder, picture } from '../drawing';
import { kovaCoin, landTile } from '../motifs';
import { emoji, lettering, mix, sign } from '../svg';

/** A picture on a page of the whitepaper, which puts a caption below it. */
const panel = (width: number, height: number, drawn: string) =>
  picture(
    width,
    height,
    // Plain colours: a gradient would make the file five times as large.
    `<rect width="${width}" height="${height}" rx="18" fill="${colors.raised}"/><circle cx="${width / 2}" cy="${height / 2}" r="${height * 0.46}" fill="${mix(colors.raised, colors.second, 0.2)}"/>${drawn}`,
  );

/**
 * Takes the accepted names from `portrait` itself, so a name it doesn't know fails to compile.
 */
type People = Parameters<typeof portrait>[0];

/**
 * The person's name serves as the id of the clip path, so nobody may appear twice in one picture:
 * both faces would refer to the same id. The larger circle below leaves a rim of 3 around the
 * portrait.
 */
const face = (who: People, x: number, y: number, radius: number, color: string) =>
  `<clipPath id="${who}"><circle cx="${x}" cy="${y}" r="${radius}"/></clipPath><circle cx="${x}" cy="${y}" r="${radius + 3}" fill="${colors.text}"/><g clip-path="url(#${who})"><circle cx="${x}" cy="${y}" r="${radius}" fill="${color}"/>${portrait(who, { x: x - radius, y: y - radius * 0.96, size: radius * 2 })}</g>`;

/**
 * Degrees run clockwise from the top, since y grows downwards in SVG. Around (155, 130) with
 * radius 82, 0 gives (155, 48) and 90 gives (237, 130).
 */
const onCircle = (x: number, y: number, radius: number, degrees: number) => {
  const angle = (degrees * Math.PI) / 180;
  return {
    x: Math.round(x + radius * Math.sin(angle)),
    y: Math.round(y - radius * Math.cos(angle)),
  };
};

const disc = (x: number, y: number, radius: number, color: string) =>
  `<circle cx="${x}" cy="${y}" r="${radius}" fill="${color}"/>`;

/** The hours of a day around a coin: everybody is given the same 24. */
const dayOfCoins = () => {
  // The middle of the 310 by 260 panel.
  const [x, y] = [155, 130];
  const hours = Array.from({ length: 24 }, (_, at) => {
    // 24 steps of 15 degrees close the circle.
    const dot = onCircle(x, y, 82, at * 15);
    // The remainder is 0 at 0, 6, 12 and 18, so the top, right, bottom and left dots are larger
    // and in the action colour.
    return at % 6 ? disc(dot.x, dot.y, 4, colors.coin) : disc(dot.x, dot.y, 6.5, colors.action);
  });
  return `<circle cx="${x}" cy="${y}" r="98" fill="${colors.ground}" fill-opacity=".45"/>${hours.join('')}${kovaCoin({ x: x - 42, y: y - 42, size: 84 })}${face('mia', 40, 44, 25, '#9A7EFF')}${face('jonas', 270, 44, 25, '#3F7FD0')}${face('amara', 40, 216, 25, '#2B9C8D')}${face('leo', 270, 216, 25, '#B5485A')}`;
};

/** Time becomes a coin, coins change hands, and what grows from them gives time again. */
const cycle = () => {
  // The middle of the 260 by 260 panel, and the radius on which both arrows and stations lie.
  const [x, y, radius] = [130, 130, 78];
  // The arrows sit halfway between the stations at 0, 90, 180 and 270. The one at 45 runs from 30
  // to 58 degrees, a little shorter at its end to leave room for the head.
  const arrows = [45, 135, 225, 315].map((degrees) => {
    const start = onCircle(x, y, radius, degrees - 15);
    const end = onCircle(x, y, radius, degrees + 13);
    // The sweep flag 1 draws the arc clockwise. The head points right before it is turned, which
    // is the direction of travel at the top of the circle, so the angle of the end point is also
    // its rotation.
    return `<path d="M${start.x} ${start.y}A${radius} ${radius} 0 0 1 ${end.x} ${end.y}" fill="none" stroke="${colors.action}" stroke-width="5" stroke-linecap="round"/><path d="M-7-7 3 0-7 7" transform="translate(${end.x} ${end.y}) rotate(${degrees + 13})" fill="none" stroke="${colors.action}" stroke-width="5" stroke-linecap="round" stroke-linejoin="round"/>`;
  });
  // The offset of 21 is half the size of 42 that the callers give their symbols. Change both
  // together, or the symbols leave the middle of their discs.
  const station = (degrees: number, inside: (x: number, y: number) => string) => {
    const middle = onCircle(x, y, radius, degrees);
    return disc(middle.x, middle.y, 33, colors.card) + inside(middle.x - 21, middle.y - 21);
  };
  return [
    ...arrows,
    station(0, (left, top) => emoji('hourglass-not-done', { x: left, y: top, size: 42 })),
    station(90, (left, top) => kovaCoin({ x: left, y: top, size: 42 })),
    station(180, (left, top) => emoji('handshake', { x: left, y: top, size: 42 })),
    station(270, (left, top) => emoji('potted-plant', { x: left, y: top, size: 42 })),
    face('yuna', x, y, 27, '#9A7EFF'),
  ].join('');
};

/**
 * Stars as x, y and radius, spread over a panel 310 wide.
 */
const sky = [
  [34, 40, 2],
  [92, 24, 1.5],
  [210, 30, 2],
  [268, 58, 1.5],
  [58, 96, 1.5],
  [286, 20, 2],
  [140, 44, 1.2],
]
  .map(([x, y, radius]) => `<circle cx="${x}" cy="${y}" r="${radius}" fill="${colors.quiet}"/>`)
  .join('');

/** From sunrise to the moon, with the hours in between. */
const time = `${sky}<path d="M40 176A115 115 0 0 1 270 176" fill="none" stroke="${colors.quiet}" stroke-width="3" stroke-dasharray="1 11" stroke-linecap="round"/>${emoji('sun', { x: 20, y: 130, size: 52 })}${emoji('crescent-moon', { x: 240, y: 132, size: 46 })}${emoji('hourglass-done', { x: 100, y: 68, size: 110 })}`;

/** The more people take part, the more coins there are. */
const total = [28, 52, 82, 118]
  .map((height, at) => {
    // Bars 44 wide stand 54 apart from x = 52 to 258, which leaves 52 free on both sides.
    const x = 52 + at * 54;
    const color = mix(colors.second, colors.action, at / 3);
    // One person more under each bar. Moving the start left by 5 for each added person keeps the
    // row centred: its middle stays at x + 22, half the bar's width.
    const people = Array.from({ length: at + 1 }, (_, person) =>
      sign('user-fill', { x: x + 14 - at * 5 + person * 10, y: 181, size: 16 }),
    );
    // Bars grow upwards from y = 178, and the coin floats 4 above the top: 142 - height + 32 = 174
    // - height.
    return `<rect x="${x}" y="${178 - height}" width="44" height="${height}" rx="8" fill="${color}"/>${kovaCoin({ x: x + 6, y: 142 - height, size: 32 })}${people.join('')}`;
  })
  .join('');

/** One person has one account, and nobody else gets in. */
const oneAccount = `<path d="M155 14 232 40V98Q228 162 155 196 82 162 78 98V40Z" fill="${colors.action}"/><path d="M155 14 232 40V98Q228 162 155 196Z" fill="#000" fill-opacity=".1"/><path d="M155 26 221 48V98Q217 153 155 183 93 153 89 98V48Z" fill="${colors.card}"/>${face('ben', 155, 94, 42, '#3F7FD0')}${disc(200, 146, 23, colors.coin)}${lettering('1', { x: 200, y: 156, size: 28, color: colors.onAction })}`;

const uses = () => {
  const around = [
    'paper-plane-tilt-fill',
    'house-fill',
    'game-controller-fill',
    'link-bold',
    'gift-fill',
    'swap-bold',
  ];
  // Matched to `around` by position.
  const tints = ['#6FB4FF', colors.action, colors.coin, '#BCA8FF', colors.danger, '#FF9F5A'];
  const [x, y] = [155, 105];
  return (
    around
      .map((name, at) => {
        const side = at < 3 ? -1 : 1;
        // The first three signs go down the left side, the others down the right. The middle one
        // of each side sits further out: number 1 lands at (43, 105), number 3 at (239, 39). A
        // seventh sign would fall on number 3.
        const [left, top] = [x + side * (at % 3 === 1 ? 112 : 84), y + ((at % 3) - 1) * 66];
        return `<path d="M${x} ${y}L${left} ${top}" stroke="${colors.quiet}" stroke-opacity=".5" stroke-width="3" stroke-dasharray="1 8" stroke-linecap="round"/>${disc(left, top, 25, tints[at] ?? colors.text)}${sign(name, { x: left - 14, y: top - 14, size: 28, color: colors.onAction })}`;
      })
      .join('') + kovaCoin({ x: x - 42, y: y - 42, size: 84 })
  );
};

/**
 * Each entry is x, y and the turn in degrees of a pair of prints that point upwards before
 * turning. The scale falls from 1 to 0.6, so the later pairs look further away.
 */
const steps = [
  [34, 172, 62],
  [76, 150, 66],
  [118, 148, 84],
  [158, 146, 70],
  [196, 150, 84],
]
  .map(
    ([x, y, turn], at) =>
      `<g transform="translate(${x} ${y}) rotate(${turn}) scale(${1 - at * 0.1})" fill="${colors.text}"><ellipse cx="-7" cy="0" rx="5" ry="9"/><circle cx="-7" cy="13" r="4"/><ellipse cx="8" cy="-14" rx="5" ry="9"/><circle cx="8" cy="-1" r="4"/></g>`,
  )
  .join('');

/** Steps lead over the hills to a flag. */
const footsteps = `${sky}<clipPath id="hills"><rect width="310" height="210" rx="18"/></clipPath><g clip-path="url(#hills)"><path d="M-10 150Q70 84 160 130T330 96V220H-10Z" fill="#2F7D6B"/><path d="M-10 190Q90 120 190 168T330 150V220H-10Z" fill="#3DA98A"/></g>${emoji('triangular-flag', { x: 218, y: 84, size: 62 })}${steps}`;

/**
 * `timeline` draws this path twice, as a broad road and as the dashed line along its middle.
 */
const ROAD = 'M24 168H96Q124 168 124 140T152 112H196Q224 112 224 84';
/**
 * These points are set by hand to lie on or near `ROAD`, so they have to be moved along with it.
 */
const milestones = [
  disc(40, 168, 12, colors.text) + disc(40, 168, 8, colors.second),
  disc(108, 160, 12, colors.text) + disc(108, 160, 8, '#6FB4FF'),
  disc(166, 112, 12, colors.text) + disc(166, 112, 8, colors.action),
  disc(222, 92, 12, colors.text) + disc(222, 92, 8, colors.coin),
].join('');

const timeline = `${sky}<path d="${ROAD}" fill="none" stroke="${colors.line}" stroke-width="16" stroke-linecap="round"/><path d="${ROAD}" fill="none" stroke="${colors.text}" stroke-width="2.500" stroke-dasharray="6 9"/>${milestones}${emoji('rocket', { x: 222, y: 8, size: 74 })}${landTile('house', { x: 20, y: 84, size: 64 })}`;

/** The app shows the first two at 310 by 260 and 260 by 260 on most phones, the others as wide as the first. */
export const whitepaper = inFolder('src/static/images/whitepaper', {
  'quandrel_img_1.png': panel(310, 260, dayOfCoins()),
  'quandrel_img_2.png': panel(260, 260, cycle()),
  'quandrel_img_3.png': panel(310, 210, time),
  'kova-total.png': panel(310, 210, total),
  'quandrel_img_5.png': panel(310, 210, oneAccount),
  'kova-uses.png': panel(310, 210, uses()),
  'footsteps.png': panel(310, 210, footsteps),
  'quandrel_img_6.png': panel(310, 210, timeline),
});
