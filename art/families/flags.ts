import * as flagDrawings from 'country-flag-icons/string/3x2';
import { inFolder, picture } from '../drawing';

/** Flags of the package that no row of the country table asks for. */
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

/** Shown at 32 x 16, so the flag of 3 : 2 stands in the middle, never stretched. */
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
