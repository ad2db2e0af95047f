import { colors } from '@/config/theme';
import { picture as drawn } from '../drawing';
import { star } from '../motifs';
import { pictureAnimation, type Sprite } from '../pictureAnimation';
import { emoji, gradient, mix, recolor } from '../svg';
import { fixed, gliding, moving } from '../vectorAnimation';

/*
 * The three backgrounds of a fight. Each lasts a second and repeats. Their upper and lower ends have the
 * colour of the screen, and the middle of the fight lies above the rounds that the screen shows.
 */

const MIDDLE = { x: 621, y: 690 };
const LAST = 25;

/** The place at this angle and distance from the middle. 0 is on the right, 90 below. */
const around = (angle: number, reach: number): [number, number] => {
  const turn = (angle * Math.PI) / 180;
  return [
    Math.round(MIDDLE.x + reach * Math.cos(turn)),
    Math.round(MIDDLE.y + reach * Math.sin(turn)),
  ];
};

const square = (size: number, body: string) => drawn(size, size, body, 1);
const object = (name: string, size: number, swaps: Record<string, string> = {}) =>
  square(size, recolor(emoji(name, { size }), swaps));

/** The night behind a fight, lit from its middle. */
const sky = (light: string) => {
  const tone = mix(light, colors.ground, 0.75);
  const rings = [540, 420, 300].map(
    (radius) => `<circle cx="621" cy="690" r="${radius}" fill="${light}" opacity=".1"/>`,
  );
  return drawn(
    1243,
    1909,
    `<defs>${gradient('sky', [colors.ground, tone, tone, colors.ground])}</defs><rect width="1243" height="1909" fill="url(#sky)"/>${rings.join('')}`,
    1,
  );
};

const BEAMS = 12;
/** Drawn at half its size, which nobody sees in something so soft. */
const beams = (light: string) => {
  const one = (_: unknown, at: number) =>
    `<path d="M295 295 260 10Q295-5 330 10Z" transform="rotate(${(at * 360) / BEAMS} 295 295)"/>`;
  return square(
    590,
    `<g fill="${light}" opacity=".14">${Array.from({ length: BEAMS }, one).join('')}</g>`,
  );
};
/** After the angle between two beams they look the same again. */
const turningBeams: Sprite = {
  picture: 'beams',
  position: fixed([MIDDLE.x, MIDDLE.y]),
  scale: fixed([200, 200]),
  rotation: gliding([0, 0], [LAST, 360 / BEAMS]),
};
const night: Sprite = { picture: 'sky', position: fixed([621, 954]) };

const SIXTHS = [0, 1, 2, 3, 4, 5, 6].map((at) => at / 6);

/**
 * A property that runs through its values once in a second, beginning at the moment `from`. It changes
 * evenly between the given parts of its way, which goes from 0 to 1.
 */
function repeating(from: number, value: (part: number) => number | number[], parts = SIXTHS) {
  const start = 1 - (from % 1);
  return gliding(
    [0, value(start)],
    ...parts
      .filter((part) => part > start)
      .map((part) => [LAST * (part - start), value(part)] as const),
    ...parts
      .filter((part) => part < start)
      .map((part) => [Math.min(LAST, LAST * (part + 1 - start) + 0.01), value(part)] as const),
    [LAST, value(start)],
  );
}
const wave = (part: number) => Math.sin(2 * Math.PI * part);

const NEAR = { shade: '#B6AAF3', main: '#DAD3FF', light: '#F1EEFF' };
const FAR = { shade: '#8577D6', main: '#A99CEB', light: '#BDB2F4' };

/** A puff of dust. `turn` makes each one look different. */
const puff = (size: number, turn: number, { shade, main, light } = NEAR) => {
  const lobes = Array.from({ length: 5 }, (_, at) => {
    const angle = ((turn + at * 72) * Math.PI) / 180;
    return `cx="${(50 + 21 * Math.cos(angle)).toFixed(1)}" cy="${(50 + 20 * Math.sin(angle)).toFixed(1)}"`;
  });
  const cloud = (color: string, radius: number, up: number) =>
    `<g fill="${color}" transform="translate(0 ${-up})"><circle cx="50" cy="50" r="${radius}"/>${lobes.map((lobe) => `<circle ${lobe} r="${radius}"/>`).join('')}</g>`;
  const body = `${cloud(shade, 24, -3)}${cloud(main, 23, 1)}<ellipse cx="40" cy="32" rx="15" ry="9" fill="${light}" transform="rotate(-25 40 32)"/>`;
  return square(size, `<g transform="scale(${size / 100})">${body}</g>`);
};

const breathing = (picture: string, angle: number, reach: number, from: number): Sprite => ({
  picture,
  position: fixed(around(angle, reach)),
  scale: repeating(from, (part) => [100 + 6 * wave(part), 100 + 6 * wave(part)]),
});

/** It sticks out of the cloud and waves. */
const waving = (picture: string, angle: number, reach: number, from: number, lean = 0): Sprite => ({
  picture,
  position: repeating(from, (part) => around(angle, reach + 26 * wave(part))),
  rotation: repeating(from + 0.25, (part) => lean + 7 * wave(part)),
});

const shining = (part: number) => 100 * Math.min(1, part / 0.15, (1 - part) / 0.35);

/** It flies off and fades. */
const flying = (picture: string, angle: number, from: number, reach = 280): Sprite => ({
  picture,
  position: repeating(from, (part) => around(angle, reach + 290 * part), [0, 1]),
  rotation: repeating(from, (part) => 90 * part, [0, 1]),
  opacity: repeating(from, shining, [0, 0.15, 0.65, 1]),
});

const starIn = (color: string, size: number) => square(size, star(color, { size }));
const BLUE = '#6FB4FF';
const MINT_GLOVE = { '#f8312f': colors.action, '#ca0b4a': mix(colors.action, colors.ground, 0.3) };

const mirrored = {
  anchor: fixed([MIDDLE.x, MIDDLE.y]),
  position: fixed([MIDDLE.x, MIDDLE.y]),
  scale: fixed([-100, 100]),
};

/** Both have vanished in a cloud of dust, out of which come gloves, shoes and stars. */
const scuffle = pictureAnimation({
  name: 'animation_fight4',
  pictures: {
    sky: sky(colors.second),
    beams: beams(colors.second),
    near0: puff(330, 10),
    near1: puff(300, 35),
    near2: puff(310, 60),
    near3: puff(280, 5),
    far0: puff(330, 20, FAR),
    far1: puff(300, 50, FAR),
    far2: puff(320, 0, FAR),
    far3: puff(290, 40, FAR),
    redGlove: object('boxing-glove', 270),
    mintGlove: object('boxing-glove', 270, MINT_GLOVE),
    shoe: object('running-shoe', 250),
    boot: object('hiking-boot', 240),
    sword: object('dagger', 300),
    shield: object('shield', 230),
    cap: object('billed-cap', 230),
    bow: object('ribbon', 200),
    goldStar: starIn(colors.coin, 120),
    mintStar: starIn(colors.action, 100),
    redStar: starIn(colors.danger, 90),
    blueStar: starIn(BLUE, 90),
    paleStar: starIn(colors.text, 80),
    smallStar: drawn(66, 74, star(colors.coin, { y: 4, size: 66 }), 1),
    bolt: object('high-voltage', 170),
    smallBolt: object('high-voltage', 120),
    crash: object('collision', 260),
    smallCrash: object('collision', 190),
    sparkle: object('sparkles', 150),
    dizzy: object('dizzy', 150),
    feather: object('feather', 130),
    dot: square(40, `<circle cx="20" cy="20" r="18" fill="${NEAR.main}"/>`),
    smallDot: square(28, `<circle cx="14" cy="14" r="12" fill="${FAR.main}"/>`),
    moon: object('crescent-moon', 110),
    twinkle: starIn(FAR.light, 30),
  },
  groups: {
    near: [
      breathing('near0', 185, 70, 0),
      breathing('near1', 235, 150, 0.3),
      breathing('near2', 140, 150, 0.6),
      breathing('near3', 95, 130, 0.8),
    ],
    far: [
      breathing('far0', 110, 215, 0.1),
      breathing('far1', 148, 235, 0.4),
      breathing('far2', 186, 240, 0.7),
      breathing('far3', 222, 230, 0.9),
      breathing('far1', 260, 200, 0.5),
    ],
    limbs: [
      waving('redGlove', 322, 420, 0, 52),
      waving('mintGlove', 198, 430, 0.4, -72),
      waving('shoe', 138, 410, 0.7, -25),
      waving('boot', 48, 410, 0.2, 15),
      waving('sword', 252, 410, 0.55, -40),
      waving('shield', 5, 400, 0.85),
      waving('cap', 288, 390, 0.3, 12),
      waving('bow', 168, 390, 0.1, -12),
    ],
    stars: [
      flying('goldStar', 305, 0),
      flying('mintStar', 220, 0.35),
      flying('redStar', 155, 0.7),
      flying('blueStar', 25, 0.5),
      flying('paleStar', 75, 0.15),
      flying('smallStar', 342, 0.85),
      flying('dot', 118, 0.6),
      flying('smallDot', 95, 0.25),
      flying('dot', 265, 0.05),
    ],
    sparks: [
      breathing('crash', 300, 340, 0),
      breathing('smallCrash', 150, 350, 0.5),
      flying('bolt', 275, 0.4),
      flying('smallBolt', 185, 0.9),
      flying('sparkle', 62, 0.75),
      flying('dizzy', 238, 0.65),
      flying('feather', 12, 0.2),
    ],
  },
  foreground: [
    { group: 'near' },
    { group: 'near', ...mirrored },
    { group: 'limbs' },
    { group: 'far' },
    { group: 'far', ...mirrored },
    { group: 'sparks' },
    { group: 'stars' },
  ],
  background: [
    breathing('moon', 222, 640, 0),
    ...[200, 238, 262, 285, 310, 335].map((angle, at) =>
      breathing('twinkle', angle, 540 + 45 * (at % 3), at / 6),
    ),
    turningBeams,
    night,
  ],
});

/** The frame in which weapons meet. */
const HIT = 9;
const hitting = (away: number[], close: number[]) =>
  moving([0, away], [HIT, close], [HIT + 3, close], [LAST, away]);

/** Grows where the weapons meet, and is gone before they part. */
const clash: Sprite = {
  picture: 'crash',
  position: fixed([MIDDLE.x, MIDDLE.y]),
  scale: moving([HIT - 2, [40, 40]], [HIT + 5, [115, 115]]),
  opacity: gliding([HIT - 2, 0], [HIT, 100], [HIT + 5, 100], [HIT + 10, 0]),
};

/** Small things that fly out of the middle when the weapons meet. */
const sparks = {
  goldStar: starIn(colors.coin, 110),
  paleStar: starIn(colors.text, 80),
  blueStar: starIn(BLUE, 80),
  bolt: object('high-voltage', 130),
};
const flyingSparks = Array.from({ length: 10 }, (_, at) => {
  const [picture = ''] = Object.keys(sparks).slice(at % 4);
  return flying(picture, at * 36 + 12, HIT / LAST + 0.02 * (at % 3), 120);
});

/** Two swords that cross. Their drawings point up to the right, and turn around the hilt. */
const swords = pictureAnimation({
  name: 'animation_fight5',
  pictures: {
    sky: sky(colors.action),
    beams: beams(colors.action),
    sword: square(640, `<g transform="rotate(180 320 320)">${emoji('dagger', { size: 640 })}</g>`),
    crash: object('collision', 330),
    ...sparks,
  },
  groups: {
    sword: [
      {
        picture: 'sword',
        anchor: fixed([70, 570]),
        position: fixed([310, 1000]),
        rotation: moving([0, -20], [HIT, 3], [HIT + 3, 0], [LAST, -20]),
      },
    ],
    sparks: [clash, ...flyingSparks],
  },
  foreground: [{ group: 'sparks' }, { group: 'sword' }, { group: 'sword', ...mirrored }],
  background: [turningBeams, night],
});

/** A glove that points to the middle from the left, or mirrored from the right. */
const glove = (swaps: Record<string, string>, mirror = '') =>
  square(
    430,
    `<g transform="${mirror} rotate(90 215 215)">${recolor(emoji('boxing-glove', { size: 430 }), swaps)}</g>`,
  );

/** Two gloves that meet in the middle. */
const gloves = pictureAnimation({
  name: 'animation_fight6',
  pictures: {
    sky: sky(colors.danger),
    beams: beams(colors.danger),
    mine: glove(MINT_GLOVE),
    rivals: glove({}, 'matrix(-1 0 0 1 430 0)'),
    crash: object('collision', 420),
    ...sparks,
  },
  groups: {
    gloves: [
      { picture: 'mine', position: hitting([230, 690], [440, 690]) },
      { picture: 'rivals', position: hitting([1012, 690], [802, 690]) },
    ],
    sparks: [clash, ...flyingSparks],
  },
  foreground: [{ group: 'gloves' }, { group: 'sparks' }],
  background: [turningBeams, night],
});

export const fightAnimations = { ...scuffle, ...swords, ...gloves };
