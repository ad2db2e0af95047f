/*
 * Draws what the identity check shows: icons, notes, sample documents, a selfie with a card,
 * guides for the camera and a moving face scan. The documents share one canvas and one function
 * for the paper, into which title, photo and fields are put as markup. They stay markup until the
 * export, so the front of the card can serve both as a picture and as the card in the selfie. The
 * people come from the same posing functions as the poses to copy.
 */
import { colors } from '@/config/theme';
import { front, portrait, poseGround, posing } from '../character/posing';
import { film, inFolder, picture } from '../drawing';
import { gem } from '../motifs';
import { gradient, lettering, mix, type Place, place, sign } from '../svg';

const icon = (size: number, name: string, color: string = colors.text) =>
  picture(size, size, sign(name, { size, color }));

/** One of the notes about verification, which stand below each other. */
const note = (name: string, color: string) =>
  picture(
    52,
    52,
    `<circle cx="26" cy="26" r="26" fill="${color}"/>${sign(name, { x: 11, y: 11, size: 30, color: colors.onAction })}`,
  );

/** Documents are drawn on this canvas, whose sides are those of a document's photo. */
const WIDTH = 336;
/**
 * The selfie repeats both sides as a literal viewBox, which must follow if they change.
 */
const HEIGHT = 190.4;
/**
 * Fixed and dark, not taken from the theme, because the paper is pale whatever the theme is.
 */
const INK = '#2A2E63';

/**
 * Inside this module the name hides the browser's global Document type.
 */
interface Document {
  tint: string;
  /**
   * Finished markup in the canvas's coordinates, painted over the waves and under the code lines.
   */
  inside: string;
  /** The lines at the lower edge that machines read. */
  code: string[];
}

/**
 * Layers the tinted paper, the waves, the contents and then the code, so the waves never cross the
 * text.
 */
const paper = ({ tint, inside, code }: Document) => {
  // The filler sign < would open a tag in SVG, so it is escaped. Lines are counted up from the
  // bottom: the last stands at 190.4 - 14 = 176.4 and each earlier one 14 higher, so three lines
  // stand at 148.4, 162.4 and 176.4. An empty list draws none.
  const lines = code.map((line, at) =>
    lettering(line.replaceAll('<', '&lt;'), {
      ...{ x: 20, y: HEIGHT - 14 - (code.length - 1 - at) * 14, size: 11, weight: 600 },
      ...{ color: INK, anchor: 'start' },
    }),
  );
  // Six equal waves, 16 apart. T mirrors the previous curve, so each rises in the left half and
  // sinks in the right: the first starts at 60, goes up to 40 and then down to 80.
  const waves = [0, 1, 2, 3, 4, 5]
    .map((at) => `M0 ${60 + at * 16}Q84 ${20 + at * 16} 168 ${60 + at * 16}T336 ${60 + at * 16}`)
    .join('');
  return `<defs>${gradient('paper', [mix(tint, '#FFFFFF', 0.82), mix(tint, '#FFFFFF', 0.6)], [1, 1])}</defs><rect width="${WIDTH}" height="${HEIGHT}" rx="16" fill="url(#paper)"/><path d="${waves}" fill="none" stroke="${tint}" stroke-opacity=".22" stroke-width="1.500"/>${inside}${lines.join('')}`;
};

/**
 * The upper corners take 16, like the paper's, and the lower ones are square because the paper
 * goes on below.
 */
const title = (text: string, tint: string) =>
  `<path d="M0 34V16Q0 0 16 0H320Q336 0 336 16V34Z" fill="${tint}"/>${sign('globe-hemisphere-west-fill', { x: 16, y: 6, size: 22, color: '#fff' })}${lettering(text, { x: 46, y: 23, size: 15, color: '#fff', anchor: 'start' })}`;

const photo = (x: number, y: number, size: number) =>
  `<rect x="${x}" y="${y}" width="${size}" height="${size}" rx="8" fill="#C9D3F7"/>${portrait('mia', { x, y, size })}`;

/**
 * The small name stands at y and its value 14 below, so whoever stacks fields needs a step well
 * above 14.
 */
const field = (name: string, value: string, x: number, y: number) =>
  lettering(name, { x, y, size: 8, weight: 600, color: '#6B70A8', anchor: 'start' }) +
  lettering(value, { x, y: y + 14, size: 14, color: INK, anchor: 'start' });

/**
 * With the passport's y of 54 and step of 32, names stand at 54, 86 and 118, and the last value at
 * 132, clear of the code that starts at 162.4.
 */
const who = (x: number, y: number, step: number) =>
  field('NAME', 'MIA SAMPLE', x, y) +
  field('DATE OF BIRTH', '1994-05-17', x, y + step) +
  field('NATIONALITY', 'VELMORA', x, y + 2 * step);

const passport = paper({
  tint: '#5B43C9',
  inside: title('PASSPORT', '#5B43C9') + photo(20, 44, 94) + who(132, 54, 32),
  code: [
    'P<VELSAMPLE<<MIA<<<<<<<<<<<<<<<<<<<<<<<<<<',
    'C01X00T478VEL9405172F3105174<<<<<<<<<<<<<<',
  ],
});

/**
 * Has no code lines, since they are on the back, which leaves room for a larger photo and wider
 * steps.
 */
const cardFront = paper({
  tint: '#1E9E82',
  inside:
    title('ID CARD', '#1E9E82') +
    photo(20, 48, 118) +
    who(158, 62, 38) +
    `<rect x="284" y="48" width="34" height="27" rx="5" fill="${colors.coin}"/><path d="M284 57H296V66H284M318 57H306V66H318M296 48V75M306 48V75" fill="none" stroke="#B57A1C" stroke-width="1.500"/>`,
  code: [],
});

/**
 * Carries a dark stripe where the other documents have their title. The last value stands at 98 +
 * 14 = 112, above the first of three code lines at 148.4.
 */
const cardBack = paper({
  tint: '#1E9E82',
  inside:
    `<path d="M0 18H336V46H0Z" fill="${INK}"/>` +
    field('ADDRESS', '12 HARBOUR STREET', 20, 66) +
    field('DATE OF ISSUE', '2021-03-04', 20, 98) +
    sign('fingerprint', { x: 254, y: 56, size: 62, color: '#1E9E82' }),
  code: [
    'IDVELV123456780<<<<<<<<<<<<<<<',
    '9405170F3103040VEL<<<<<<<<<<<0',
    'SAMPLE<<MIA<<<<<<<<<<<<<<<<<<<',
  ],
});

/** Somebody who holds the card beside the face. */
const selfie = (given: Place) =>
  posing(
    {
      ...{ who: 'mia', face: 'calm', arm: 'beside' },
      // The card is shrunk to a third, 336 to 112, and centred on the hand's origin. The fist is
      // drawn after it, so the fingers lie over the card. A nested svg doesn't keep ids apart, so
      // the card's must not be reused in the selfie.
      hand: (skin) =>
        `<svg x="-56" y="-118" width="112" height="64" viewBox="0 0 336 190.400">${cardFront}</svg>${front('fist')(skin)}`,
    },
    given,
  );

/**
 * x and y are the centre. The disc is 1 wider all round than the sign, which sets it off from the
 * picture behind.
 */
const badge = (x: number, y: number) =>
  `<circle cx="${x}" cy="${y}" r="15" fill="${colors.card}"/>${sign('check-circle-fill', { x: x - 14, y: y - 14, size: 28, color: colors.action })}`;

/**
 * The clip in the drawing below repeats these numbers and must change with them.
 */
const POSE = { x: 2, y: 32, size: 86 };

/** The pose on the left, and the same one on a phone's photo. */
const samePose = `<clipPath id="pose"><rect x="2" y="32" width="86" height="86" rx="12"/></clipPath><g clip-path="url(#pose)">${poseGround(POSE)}${posing({ who: 'mia', face: 'wink', arm: 'beside', hand: front('two') }, POSE)}</g>${sign('equals-bold', { x: 91, y: 64, size: 22, color: colors.quiet })}<rect x="116" y="4" width="80" height="142" rx="14" fill="${colors.line}"/><clipPath id="photo"><rect x="121" y="14" width="70" height="118" rx="8"/></clipPath><g clip-path="url(#photo)"><rect x="121" y="14" width="70" height="118" fill="#BFD0F5"/>${posing({ who: 'ben', face: 'wink', arm: 'beside', hand: front('two') }, { x: 118, y: 56, size: 76 })}</g>${badge(184, 132)}`;

/** A face between the corners of a finder, while a line of light runs down and up again. */
const scanFrames = Array.from({ length: 20 }, (_, at) => {
  // The line swings from 24 down to 96 and back, slowing at both ends. Frame 0 is at 24, frame 5
  // at 60 and frame 10 at 96. Frame 20 would equal frame 0, so it is left out and the loop closes
  // without a pause.
  const y = 60 - 36 * Math.cos((at / 20) * 2 * Math.PI);
  const corners =
    'M10 32V22Q10 10 22 10H32M88 10H98Q110 10 110 22V32M110 88V98Q110 110 98 110H88M32 110H22Q10 110 10 98V88';
  // The line lies inside the clipped group, so the disc shortens it near the top and bottom. The
  // corners stay outside the group, because they are beyond the disc.
  return `<clipPath id="disc"><circle cx="60" cy="60" r="40"/></clipPath><g clip-path="url(#disc)"><rect x="20" y="20" width="80" height="80" fill="${colors.line}"/>${portrait('mia', { x: 18, y: 22, size: 84 })}<rect x="20" y="${y - 2}" width="80" height="4" fill="${colors.action}"/></g><path d="${corners}" fill="none" stroke="${colors.quiet}" stroke-width="5" stroke-linecap="round"/>`;
});

/** Lies at both sides of the camera, so that a document's edges can be laid along its lines. */
const frame = `<rect width="45" height="471" fill="${colors.card}"/><path d="M1.500 0V471M43.500 0V471" stroke="${colors.action}" stroke-width="3"/>`;

/** Marks where face and hand belong on a photo. */
const frameAction = `<path d="M24 150V118Q24 90 52 90H84M276 90H308Q336 90 336 118V150M336 570V602Q336 630 308 630H276M84 630H52Q24 630 24 602V570" fill="none" stroke="${colors.action}" stroke-width="5" stroke-linecap="round"/>`;

/**
 * Only the outer thirds are painted green, and the white below shows between them. The flag is 52
 * high with 10 above and below, which fills the picture's 72.
 */
const flag = place(
  '<clipPath id="edge"><rect y="10" width="96" height="52" rx="7"/></clipPath><g clip-path="url(#edge)"><rect y="10" width="96" height="52" fill="#fff"/><path d="M0 10H32V62H0ZM64 10H96V62H64Z" fill="#008751"/></g>',
  { size: 96 },
  96,
);

/** What the pages about identity verification show beside the poses. */
export const verification = inFolder('src/static/kycAction', {
  'loading.gif': film(120, 120, {
    frames: scanFrames,
    frameTime: 100,
    ground: colors.ground,
    scale: 2,
    colors: 48,
  }),
  'iconBack.png': icon(30, 'caret-left-bold'),
  'iconCheck.png': icon(24, 'check-circle-fill', colors.action),
  'iconUnCheck.png': icon(24, 'circle-bold', colors.quiet),
  'iconInfor.png': icon(30, 'info-bold', colors.quiet),
  'iconID.png': icon(30, 'identification-card', colors.quiet),
  'iconPhone.png': icon(30, 'device-mobile', colors.quiet),
  'iconShutter.png': icon(55, 'camera-fill', colors.onAction),
  'iconNote1.png': note('user-fill', colors.action),
  'iconNote2.png': note('copyright-bold', '#6FB4FF'),
  'iconNote3.png': note('seal-check-fill', colors.coin),
  'iconNote4.png': note('prohibit-bold', colors.danger),
  'img1Side.png': picture(WIDTH, HEIGHT, passport),
  'imgFront.png': picture(WIDTH, HEIGHT, cardFront),
  'imgBack.png': picture(WIDTH, HEIGHT, cardBack),
  'imgSelfie.png': picture(
    200,
    200,
    `<clipPath id="edge"><rect width="200" height="200" rx="15"/></clipPath><g clip-path="url(#edge)">${poseGround({ size: 200 })}${selfie({ size: 200 })}</g>`,
  ),
  'imgNotice.png': picture(200, 150, samePose),
  'frame.png': picture(45, 471, frame, 1),
  'frameAction.png': picture(360, 760, frameAction, 1),
  'imgDiamond.png': picture(60, 60, gem(colors.action, { size: 60 })),
  'imgGem.png': picture(60, 60, gem(colors.second, { size: 60 })),
  'flagNigerian.png': picture(96, 72, flag),
});
