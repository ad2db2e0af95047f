import { colors } from '@/config/theme';
import { unitSigns } from './fonts/signs';
import type { Point } from './fonts/stroke';
import { emoji, gradient, lettering, mix, type Place, place } from './svg';

/** The logo: a V on a square of 100 and the coin between its arms. The busy animation moves them apart. */
export const V_OUTLINE: readonly Point[] = [
  [1, 6.4],
  [32, 6.4],
  [50, 63],
  [68, 6.4],
  [99, 6.4],
  [64.5, 99.4],
  [35.5, 99.4],
];
export const COIN = { x: 50, y: 12.2, radius: 12.2 };

/** The logo, drawn on a square of 100. */
export const mark = (fill = 'url(#mark)', coin: string = colors.coin) =>
  `<defs>${gradient('mark', [colors.action, colors.second], [1, 1])}</defs><path d="M${V_OUTLINE.join('L')}Z" fill="${fill}"/><circle cx="${COIN.x}" cy="${COIN.y}" r="${COIN.radius}" fill="${coin}"/>`;

const [bolt] = unitSigns(700);
const boltPath = `M${(bolt?.contours[0] ?? []).map((point) => point.map(Math.round)).join('L')}Z`;

/** The unit sign ϟ as the app's typeface has it, in the middle of a square of 100. */
const kovaSign = (color: string) =>
  `<path transform="translate(20 78) scale(.080 -.080)" d="${boltPath}" fill="${color}"/>`;

/** Stands for Kova wherever no single asset kind is meant. */
export const kovaCoin = (given: Place) =>
  place(
    `<circle cx="50" cy="50" r="47" fill="${colors.coin}"/><circle cx="50" cy="50" r="37" fill="${mix(colors.second, colors.ground, 0.55)}"/><path d="M17 34A37 37 0 0 1 66 17L30 81A37 37 0 0 1 17 34Z" fill="#fff" opacity=".1"/>${kovaSign(colors.coin)}`,
    given,
  );

/** The sign of Dol, in the middle of a square of 100. */
const temple = (color: string) =>
  `<path d="M50 22 76 38V44H24V38ZM29 48H38V66H29ZM45.500 48H54.500V66H45.500ZM62 48H71V66H62ZM24 70H76V77H24Z" fill="${color}" stroke="${color}" stroke-width="2" stroke-linejoin="round"/>`;

/** Dol, the game's money. */
export const dolCoin = (given: Place) =>
  place(
    `<circle cx="50" cy="50" r="47" fill="${colors.coin}"/><circle cx="50" cy="50" r="37" fill="#DD9A36"/><path d="M17 34A37 37 0 0 1 66 17L30 81A37 37 0 0 1 17 34Z" fill="#fff" opacity=".14"/><g transform="translate(8 8) scale(.840)">${temple('#FFE9A8')}</g>`,
    given,
  );

/** A bag of coins that bears their sign. */
const purse = (coinSign: string, given: Place) =>
  place(
    `<path d="M39 5Q45 11 50 4 55 11 61 5 70 6 66 15L58 27H42L34 15Q30 6 39 5Z" fill="#F3C07B"/><path d="M50 27C27 29 9 50 9 71 9 87 21 97 36 97H64C79 97 91 87 91 71 91 50 73 29 50 27Z" fill="#F3C07B"/><path d="M64 97C79 97 91 87 91 71 91 50 73 29 50 27 68 38 80 56 79 74 78 88 72 95 64 97Z" fill="#D99A5B" opacity=".5"/><rect x="36" y="21" width="28" height="9" rx="4.500" fill="${PURSE_INK}"/><g transform="translate(13 27) scale(.740)">${coinSign}</g>`,
    given,
  );

const PURSE_INK = '#8C5543';
export const kovaPurse = (given: Place) => purse(kovaSign(PURSE_INK), given);
export const dolPurse = (given: Place) => purse(temple(PURSE_INK), given);

/** Base lines that bring tall and hanging letters to the middle of their coins. */
const FEET: Record<string, number> = { b: 68, D: 69, g: 59, l: 68 };

/** The coin of one of the wallet's asset kinds, told apart by colour and letter. */
export const letterCoin = (letter: string, color: string, given: Place) =>
  place(
    `<circle cx="50" cy="50" r="49" fill="${color}"/><circle cx="50" cy="50" r="40.500" fill="none" stroke="#fff" stroke-opacity=".45" stroke-width="3"/>${lettering(letter, { x: 50, y: FEET[letter] ?? 64, size: 54, color: colors.onAction })}`,
    given,
  );

export const gem = (color: string, given: Place) => {
  const [light, pale, deep] = [
    mix(color, '#FFFFFF', 0.6),
    mix(color, '#FFFFFF', 0.3),
    mix(color, '#000000', 0.25),
  ];
  return place(
    `<path d="M24 14H76L98 42 50 92 2 42Z" fill="${color}"/><path d="M24 14 32 42H2Z" fill="${pale}"/><path d="M24 14H76L68 42H32Z" fill="${light}"/><path d="M76 14 98 42H68Z" fill="${pale}"/><path d="M2 42H32L50 92Z" fill="${color}"/><path d="M68 42H98L50 92Z" fill="${deep}"/>`,
    given,
  );
};

export const ZIBU = colors.second;

/** A tile of land with an object on it. */
export const landTile = (standing: string, given: Place) =>
  place(
    `<path d="M2 62 50 38 98 62V74L50 98 2 74Z" fill="#8A5A3C"/><path d="M50 86 98 62V74L50 98Z" fill="#6B4229"/><path d="M2 62 50 38 98 62 50 86Z" fill="#5FC46B"/><path d="M26 50 74 74" stroke="#8FE08A" stroke-width="3"/>${emoji(standing, { x: 18, y: 2, size: 64 })}`,
    given,
  );

export const star = (color: string, given: Place) => {
  const points = Array.from({ length: 10 }, (_, at) => {
    const reach = at % 2 ? 20 : 41;
    const angle = (at * Math.PI) / 5;
    return [50 + reach * Math.sin(angle), 54 - reach * Math.cos(angle)].map((part) =>
      part.toFixed(1),
    );
  });
  const half = [...points.slice(5), points[0] ?? []];
  return place(
    `<path d="M${points.join('L')}Z" fill="${color}" stroke="${color}" stroke-width="12" stroke-linejoin="round"/><path d="M${half.join('L')}Z" fill="#fff" opacity=".3"/>`,
    given,
  );
};

export const barbell = (given: Place) =>
  place(
    '<path d="M4 50H96" stroke="#DCE0F6" stroke-width="9" stroke-linecap="round"/><path d="M17 20H22Q27 20 27 25V75Q27 80 22 80H17Q12 80 12 75V25Q12 20 17 20ZM78 20H83Q88 20 88 25V75Q88 80 83 80H78Q73 80 73 75V25Q73 20 78 20Z" fill="#3F7FD0"/><path d="M31 30H36Q41 30 41 35V65Q41 70 36 70H31ZM69 30H64Q59 30 59 35V65Q59 70 64 70H69Z" fill="#6FB4FF"/>',
    given,
  );

/** The box from which players draw a new look. */
export const beautyBox = (given: Place) =>
  place(
    `${emoji('lipstick', { x: 8, y: 6, size: 50 })}${emoji('mirror', { x: 42, y: 3, size: 50 })}<path d="M11 50H89L83 92Q82 97 77 97H23Q18 97 17 92Z" fill="${colors.danger}"/><path d="M50 50H89L83 92Q82 97 77 97H50Z" fill="#000" opacity=".1"/><rect x="5" y="42" width="90" height="17" rx="4" fill="${mix(colors.danger, '#FFFFFF', 0.3)}"/><path d="M42 42H58V97H42Z" fill="${colors.coin}"/>`,
    given,
  );

/** The six-sided badge of the player's level and experience. */
export const badge = (color: string, inside: string, given: Place) =>
  place(
    `<path d="M20 1 36.500 10.500V29.500L20 39 3.500 29.500V10.500Z" fill="${color}"/><path d="M20 1 36.500 10.500 20 20 3.500 10.500Z" fill="#fff" opacity=".18"/>${inside}`,
    given,
    40,
  );

export const experience = (given: Place) =>
  badge(colors.action, lettering('XP', { x: 20, y: 26, size: 16, color: colors.onAction }), given);
