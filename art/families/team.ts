/*
 * Draws a round portrait for each member of the team, from a table of skin, hair, clothes and
 * extras. Each entry is turned into layers from the shared character parts, painted from back to
 * front, and set on a coloured disc. The entry's key becomes the file name, and its position picks
 * the disc's colour, so adding somebody in the middle shifts the colours of those who follow.
 */
import { colors } from '@/config/theme';
import { bust, onHead, skins } from '../character/body';
import { type Expression, expression } from '../character/expressions';
import { light, shade, stroke } from '../character/fabric';
import { glasses } from '../character/faces';
import { cuts } from '../character/hair';
import { closeView } from '../character/posing';
import { jacket, shirt } from '../character/shirtCuts';
import { inFolder, picture } from '../drawing';
import { gradient, mix } from '../svg';

/** What hair that surrounds a face leaves open. */
const FACE =
  'M104 140C100 104 122 92 150 92S200 104 196 140C196 176 176 191 150 191S104 176 104 140Z';

/** Cuts that no player can choose. */
const more = {
  // Still a function, because the portrait calls whichever cut it finds.
  none: () => '',
  cropped: (color: string) =>
    `<path d="M93 128C86 78 114 60 150 60S214 78 207 128C203 114 198 104 190 97 164 88 136 88 110 97 102 104 97 114 93 128Z" fill="${color}"/>`,
  // The second outline inside the path is the opening for the face. The evenodd rule turns it into
  // a hole, where the default rule could fill it.
  round: (color: string) =>
    `<path fill-rule="evenodd" d="M150 26C98 26 68 62 70 108 70 148 88 172 110 176H190C212 172 230 148 230 108 232 62 202 26 150 26ZM108 176C98 120 108 92 150 92S202 120 192 176Z" fill="${color}"/>${stroke('M96 74Q110 50 136 44', light(color, 0.2), 6)}`,
  // The ball's centre is at 44 and the hair begins at 43, so the hair painted after it hides the
  // lower half.
  bun: (color: string) =>
    `<circle cx="150" cy="44" r="20" fill="${color}"/><path d="M137 56Q150 63 163 56" stroke="${shade(color, 0.35)}" stroke-width="4" fill="none"/><path d="M92 136C82 72 112 43 150 43S218 72 208 136C204 116 196 104 184 94 166 96 142 92 128 80 120 98 98 106 92 136Z" fill="${color}"/>${stroke('M110 84Q120 62 140 56', light(color, 0.28), 5)}`,
  // FACE is added as a second outline of the same path, and evenodd leaves it open.
  scarf: (color: string) =>
    `<path fill-rule="evenodd" d="M150 42C98 42 80 80 82 128 82 172 88 210 70 240H230C212 210 218 172 218 128 220 80 202 42 150 42Z${FACE}" fill="${color}"/>${stroke('M104 176Q120 206 168 212M112 84Q128 62 156 60', shade(color, 0.2), 4)}`,
};

/**
 * Takes the hair's colour, so a bald member needs one as well.
 */
const beard = (color: string) =>
  `<path d="M95 134C98 172 112 194 150 194S202 172 205 134C200 150 192 156 180 152 166 145 134 145 120 152 108 156 100 150 95 134Z" fill="${color}"/>`;

interface Member {
  skin: keyof typeof skins;
  /**
   * A name may come from the players' cuts or from the ones above. If both had the same name, the
   * one above would win, as it is spread last.
   */
  cut: keyof typeof cuts | keyof typeof more;
  /**
   * For a scarf this is the colour of the cloth.
   */
  hair: string;
  /**
   * Calm if left out.
   */
  face?: Expression;
  top: string;
  /** Worn open over the top. */
  coat?: string;
  /**
   * One at most, so nobody can have both a beard and glasses.
   */
  extra?: 'glasses' | 'beard' | 'lashes';
}

const BLACK = '#2E2433';
const BROWN = '#5A3620';
const AUBURN = '#A2492A';
const BLOND = '#EDBE5E';
const GREY = '#B9BCD0';
const NAVY = '#34407F';

/** Made-up people, in the order in which the whitepaper presents them. */
const members = {
  alma: { skin: 'peach', cut: 'bob', hair: AUBURN, top: '#F4F5FF', coat: NAVY, extra: 'lashes' },
  bruno: {
    skin: 'honey',
    cut: 'short',
    hair: BLACK,
    top: '#6FB4FF',
    face: 'teeth',
    extra: 'beard',
  },
  chiara: {
    skin: 'ivory',
    cut: 'wavy',
    hair: BROWN,
    top: '#FF8FB8',
    face: 'teeth',
    extra: 'lashes',
  },
  daniel: { skin: 'ivory', cut: 'quiff', hair: BLOND, top: colors.action, extra: 'glasses' },
  elif: { skin: 'peach', cut: 'scarf', hair: '#6F58D2', top: '#F4F5FF', extra: 'lashes' },
  femi: {
    skin: 'cocoa',
    cut: 'cropped',
    hair: BLACK,
    top: '#F4F5FF',
    coat: '#B5485A',
    face: 'teeth',
  },
  greta: { skin: 'ivory', cut: 'bun', hair: GREY, top: '#8FD6C2', extra: 'glasses' },
  hana: { skin: 'peach', cut: 'long', hair: BLACK, top: colors.coin, extra: 'lashes' },
  ivan: { skin: 'ivory', cut: 'none', hair: AUBURN, top: '#4C5A9E', face: 'teeth', extra: 'beard' },
  jamal: { skin: 'umber', cut: 'round', hair: BLACK, top: '#FF9F5A', face: 'laughing' },
  keiko: { skin: 'peach', cut: 'bob', hair: BLACK, top: '#FF6B7A', extra: 'glasses' },
  liam: { skin: 'ivory', cut: 'spiky', hair: '#C4552D', top: '#F4F5FF', coat: '#2F7D6B' },
  mina: {
    skin: 'honey',
    cut: 'bun',
    hair: BROWN,
    top: '#B79BFF',
    face: 'laughing',
    extra: 'lashes',
  },
  noor: { skin: 'honey', cut: 'scarf', hair: '#2B9C8D', top: NAVY, face: 'teeth', extra: 'lashes' },
  oskar: { skin: 'peach', cut: 'short', hair: GREY, top: '#F4F5FF', coat: NAVY, extra: 'glasses' },
  priya: {
    skin: 'umber',
    cut: 'long',
    hair: BLACK,
    top: '#FF8FB8',
    face: 'teeth',
    extra: 'lashes',
  },
  rafael: { skin: 'honey', cut: 'curls', hair: BROWN, top: colors.action, face: 'teeth' },
  rosa: { skin: 'peach', cut: 'wavy', hair: '#C4552D', top: '#6FB4FF', extra: 'glasses' },
  samuel: {
    skin: 'cocoa',
    cut: 'none',
    hair: BLACK,
    top: colors.coin,
    face: 'teeth',
    extra: 'beard',
  },
  thandi: {
    skin: 'cocoa',
    cut: 'round',
    hair: BROWN,
    top: '#F4F5FF',
    coat: '#6F58D2',
    extra: 'lashes',
  },
  uma: {
    skin: 'umber',
    cut: 'bob',
    hair: BLACK,
    top: '#8FD6C2',
    face: 'laughing',
    extra: 'lashes',
  },
  viktor: {
    skin: 'ivory',
    cut: 'quiff',
    hair: BROWN,
    top: '#FF6B7A',
    face: 'teeth',
    extra: 'beard',
  },
  wen: { skin: 'peach', cut: 'spiky', hair: BLACK, top: '#B79BFF' },
} satisfies Record<string, Member>;

/**
 * Used in turn: members 0, 3 and 6 get the first colour, 1, 4 and 7 the second.
 */
const DISCS = [colors.second, '#3F7FD0', '#2B9C8D'];

function portrait(given: Member, at: number) {
  const { cut, hair, face = 'calm', top, coat, extra } = given;
  const skin = skins[given.skin];
  // The remainder is always a valid index, so the fallback is there for the type checker only.
  const disc = DISCS[at % DISCS.length] ?? colors.second;
  // The order is the painting order, and later parts cover earlier ones. The beard comes before
  // the expression so that it can't hide the mouth, the glasses come after it to lie over the
  // eyes, and the clothes come last. With a coat, the coat is the garment and the top becomes part
  // of its pattern.
  const drawn = [
    bust(skin),
    extra === 'beard' ? onHead(beard(hair)) : '',
    onHead({ ...cuts, ...more }[cut](hair)),
    expression(face, { skin, iris: BROWN, hasLashes: extra === 'lashes' }),
    extra === 'glasses' ? onHead(glasses) : '',
    shirt(coat ? { color: coat, pattern: jacket(coat, top) } : { color: top }).worn,
  ];
  // The circle clips the disc and the figure alike, so shoulders end at the round edge.
  return picture(
    96,
    96,
    `<defs>${gradient('disc', [mix(disc, '#FFFFFF', 0.25), mix(disc, colors.ground, 0.3)])}</defs><clipPath id="edge"><circle cx="48" cy="48" r="48"/></clipPath><g clip-path="url(#edge)"><rect width="96" height="96" fill="url(#disc)"/>${closeView(drawn.join(''), { x: 1, y: 2, size: 94 })}</g>`,
  );
}

export const team = inFolder(
  'src/static/images/teams',
  Object.fromEntries(
    Object.entries(members).map(([name, member], at) => [`${name}.png`, portrait(member, at)]),
  ),
);
