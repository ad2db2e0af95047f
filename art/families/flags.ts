import * as flagDrawings from 'country-flag-icons/string/3x2';
import { inFolder, picture } from '../drawing';

/** Codes that the package has and the app's country table lacks. */
const unused = [
  'AC',
  'EU',
  'IC',
  'TA',
  'XA',
  'XC',
  'XK',
  'XO',
  'BL',
  'BQ',
  'CW',
  'ME',
  'MF',
  'SS',
  'SX',
];

/** The app shows flags at 32 x 16. They are 3 : 2, so they leave room at both sides. */
const flag = (drawing: string) =>
  picture(
    32,
    16,
    `<clipPath id="edge"><rect x="4" width="24" height="16" rx="2.500"/></clipPath><g clip-path="url(#edge)">${drawing.replace('<svg', '<svg x="4" width="24" height="16"')}</g>`,
  );

const countries = Object.entries(flagDrawings).filter(
  ([code]) => code.length === 2 && !unused.includes(code),
);

export const flags = inFolder(
  'src/static/images/nation',
  Object.fromEntries(countries.map(([code, drawing]) => [`${code}.png`, flag(drawing)])),
);
