/*
 * Assembles people from skins, faces, hair and clothes and fits them into pictures. Everyone is a
 * string of layers in which the later ones lie on top. Standing people get a skin with arms,
 * whereas athletes get an armless body and arms in a pose of their own. Missing layers are
 * harmless to join, since Array.join turns undefined into an empty text.
 */
import { colors } from '@/config/theme';
import { gradient, type Place, place } from '../svg';
import { ARM, armless, both, CANVAS, fist, GROUND_SHADOW, skin, skins } from './body';
import { stroke } from './fabric';
import { faces } from './faces';
import { hairs } from './hair';
import { hats } from './hats';
import { shirt } from './shirtCuts';
import { shirts } from './shirts';
import { shoes } from './shoes';
import { pants } from './trousers';

/*
 * Everybody whom a picture shows, other than the player's own character. They are made of the same
 * skins, faces and clothes, so use them instead of the people of an icon package.
 */

const join = (...layers: (string | undefined)[]) => layers.join('');

/**
 * Trousers and shoes are left out because the pictures below cut people off at about y 300 of the
 * canvas or higher.
 */
const boy = join(skin(skins.peach), faces.boy[0], hairs.boy[0], shirts[0]?.worn);
const girl = join(skin(skins.umber), faces.girl[1], hairs.girl[0], shirts[9]?.worn);
/**
 * The cap takes the place of the hair. It is found by its index, so a new order of hats would
 * change this portrait.
 */
const flyer = join(skin(skins.peach), faces.boy[0], hats[5], shirts[5]?.worn);

/**
 * At a scale of .440 the head's middle, x 150, lands on 150 * .440 - 16 = 50, the centre of the
 * disc. The ids are fixed, so other shapes in the same document must not use them for something
 * else.
 */
const portrait = (person: string, given: Place) =>
  place(
    `<defs>${gradient('portrait', [colors.second, '#4B38B8'])}</defs><clipPath id="disc"><circle cx="50" cy="50" r="49"/></clipPath><circle cx="50" cy="50" r="49" fill="url(#portrait)"/><g clip-path="url(#disc)"><g transform="translate(-16 -5) scale(.440)">${person}</g></g>`,
    given,
  );

export const playerPortrait = (given: Place) => portrait(boy, given);
export const flyerPortrait = (given: Place) => portrait(flyer, given);

/**
 * The girl comes first and the boy covers her where their clips overlap, from x 30 to 62.
 */
export const friends = (given: Place) =>
  place(
    `<clipPath id="left"><path d="M0 0H62V80Q62 92 50 92H14Q2 92 2 80Z"/></clipPath><clipPath id="right"><path d="M30 0H100V80Q100 92 88 92H30Z"/></clipPath><g clip-path="url(#right)"><g transform="translate(22 -4) scale(.320)">${girl}</g></g><g clip-path="url(#left)"><g transform="translate(-18 10) scale(.320)">${boy}</g></g>`,
    given,
  );

interface Athlete {
  tone: string;
  face?: string;
  hair?: string;
  top: string;
  pant?: string;
  shoe?: string;
  /** The line of the left arm and the place of its hand. The right side mirrors them. */
  arm: string;
  /**
   * The centre of the fist, which has to lie near the end of arm, since nothing derives one from
   * the other.
   */
  hand: readonly [x: number, y: number];
  behind?: string;
  inHands?: string;
}

/**
 * The arms come after the top and would hide its sleeves, so tops should have none. Things in the
 * hands precede the fists, which then close around them.
 */
const athlete = (given: Athlete) => {
  const { tone, arm, hand, behind, inHands } = given;
  return join(
    ...[GROUND_SHADOW, behind, armless(tone), given.face, given.hair, given.pant, given.shoe],
    ...[given.top, both(stroke(arm, tone, 27)), inHands, both(fist(...hand, tone))],
  );
};

const weight = (x: number, y: number, width: number, height: number, color: string) =>
  `<rect x="${x - width / 2}" y="${y - height / 2}" width="${width}" height="${height}" rx="${width / 2.6}" fill="${color}"/>`;

/**
 * Its y of 216 is that of the lifter's hands. The bar runs from -40 to 340 and relies on the extra
 * room that figure leaves at the sides.
 */
const barbell = `<path d="M-40 216H340" stroke="#C3C7EA" stroke-width="11" stroke-linecap="round"/>${both(weight(-18, 216, 24, 122, colors.danger) + weight(4, 216, 18, 84, colors.coin))}`;

/**
 * Both plates on a side overlap by 1, which leaves no gap. For x 54 their middles are at 17 and 28
 * on the left, 80 and 91 on the right.
 */
const dumbbells = (x: number, y: number) =>
  both(
    `<path d="M${x - 24} ${y}H${x + 24}" stroke="#C3C7EA" stroke-width="9"/>${[-1, 1]
      .map(
        (side) =>
          weight(x + side * 26, y, 15, 46, '#6FB4FF') + weight(x + side * 37, y, 9, 30, '#3F7FD0'),
      )
      .join('')}`,
  );

const tankTop = (color: string, over?: string) => shirt({ color, arms: '', bare: true, over }).worn;

const lifter = athlete({
  tone: skins.umber,
  face: faces.boy[1],
  hair: hairs.boy[0],
  top: tankTop(
    colors.action,
    `<path d="M158 262 134 300H148L142 328 168 290H153Z" fill="${colors.coin}"/>`,
  ),
  pant: pants[1],
  shoe: shoes[3]?.worn,
  arm: 'M96 240L52 300 40 224',
  hand: [40, 216],
  behind: barbell,
});

/**
 * The only athlete with the usual hanging arm; the weights sit 4 below the middle of the fists.
 */
const walker = athlete({
  tone: skins.peach,
  face: faces.girl[0],
  hair: hairs.girl[1],
  top: tankTop('#FF8FB8'),
  pant: pants[2],
  shoe: shoes[1]?.worn,
  arm: ARM,
  hand: [54, 376],
  inHands: dumbbells(54, 380),
});

/**
 * Hand and dumbbells share the point 40, 254 and have to be changed together.
 */
const curler = athlete({
  tone: skins.honey,
  face: faces.boy[2],
  hair: hairs.boy[3],
  top: tankTop('#6FB4FF'),
  pant: pants[3],
  shoe: shoes[2]?.worn,
  arm: 'M92 242L66 322 44 262',
  hand: [40, 254],
  inHands: dumbbells(40, 254),
});

/** Places a person in a picture, with room at both sides for what the hands hold. */
const figure = (drawn: string, x: number, y: number, height: number) =>
  `<svg x="${x}" y="${y}" width="${(height * 460) / CANVAS.height}" height="${height}" viewBox="-80 0 460 ${CANVAS.height}">${drawn}</svg>`;

/** Three people at their training, for a picture of 360 by 248. */
export const athletes =
  figure(walker, 6, 74, 146) + figure(curler, 234, 74, 146) + figure(lifter, 90, 24, 214);

/**
 * Callers decide the order of the layers: the shirt goes last to cover the top of the trousers.
 */
const standing = (skinTone: string, ...layers: (string | undefined)[]) =>
  join(GROUND_SHADOW, skin(skinTone), ...layers);

/** Two players side by side, for a picture of 274 by 180. */
export const players =
  figure(
    standing(
      skins.honey,
      ...[faces.girl[1], hairs.girl[2], pants[10], shoes[10]?.worn, shirts[12]?.worn],
    ),
    22,
    18,
    158,
  ) +
  figure(
    standing(skins.peach, faces.boy[1], hairs.boy[1], pants[4], shoes[4]?.worn, shirts[4]?.worn),
    122,
    18,
    158,
  );
