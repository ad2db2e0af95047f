import { colors } from '@/config/theme';
import { front, type Posing, poseGround, posing, reverse, withThumb } from '../character/posing';
import { film, inFolder } from '../drawing';

/*
 * The poses that a user may have to copy on a photo. The other hand holds the phone, so each needs only
 * one, and no two differ in nothing but left and right, since phones mirror what they show.
 */

type Pose = readonly [Posing['who'], Posing['face'], Posing['arm'], Posing['hand'], 'right'?];

/** In the order of their ids. */
const table: readonly Pose[] = [
  ['mia', 'wink', 'beside', front('two')],
  ['jonas', 'surprised', 'beside', front('five'), 'right'],
  ['finn', 'teeth', 'beside', withThumb(0)],
  ['yuna', 'tongue', 'beside', front('ring'), 'right'],
  ['ben', 'puffed', 'atCheek', reverse('one')],
  ['amara', 'asleep', 'onHead', reverse('flat'), 'right'],
  ['leo', 'stern', 'flexed', front('fist')],
  ['ida', 'laughing', 'beside', front('phone'), 'right'],
  ['finn', 'aside', 'atEar', front('flat')],
  ['jonas', 'kiss', 'beside', front('one'), 'right'],
  ['mia', 'winkLaughing', 'beside', front('three')],
  ['yuna', 'surprised', 'atBrow', front('flat'), 'right'],
  ['amara', 'calm', 'onChest', reverse('flat')],
  ['leo', 'tongue', 'aboveHead', front('two'), 'right'],
  ['jonas', 'puffed', 'beside', front('four')],
  ['ida', 'stern', 'underChin', reverse('fist'), 'right'],
  ['finn', 'laughing', 'beside', front('threeWithThumb')],
  ['ben', 'wink', 'beside', front('corner'), 'right'],
  ['mia', 'teeth', 'belowChin', reverse('flat')],
  ['yuna', 'asleep', 'beside', front('little'), 'right'],
  ['ben', 'stern', 'away', withThumb(190)],
  ['amara', 'aside', 'aside', withThumb(66), 'right'],
  ['leo', 'winkLaughing', 'behindHead', front('flat')],
  ['jonas', 'surprised', 'beside', front('pinch'), 'right'],
  ['ida', 'kiss', 'acrossChest', reverse('flat')],
  ['finn', 'laughing', 'overHead', reverse('flat'), 'right'],
  ['ben', 'puffed', 'onForehead', reverse('fist')],
  ['yuna', 'calm', 'beside', front('crossed'), 'right'],
  ['mia', 'tongue', 'offering', front('flat')],
  ['finn', 'kiss', 'toChin', front('one'), 'right'],
  ['leo', 'asleep', 'raised', front('flat')],
  ['ida', 'aside', 'onHeart', reverse('fist'), 'right'],
  ['jonas', 'teeth', 'aboveHead', front('five')],
];

/** The finished pose stays for most of the two seconds. Then the arm goes down and comes up again. */
const poseFilm = ([who, face, arm, hand, side]: Pose) =>
  film(250, 250, {
    frames: [0, 0.45, 0.8, 1, 0.8, 0.45].map(
      (lowered) =>
        poseGround({ size: 250 }) +
        posing({ who, face, arm, hand, isRight: side === 'right' }, { size: 250 }, lowered),
    ),
    frameTime: [1300, 80, 80, 380, 80, 80],
    ground: colors.second,
    scale: 2,
    colors: 64,
  });

export const poses = inFolder(
  'src/static/kycAction',
  Object.fromEntries(table.map((pose, at) => [`Action-${at + 1}.gif`, poseFilm(pose)])),
);
