import type { ImageSourcePropType } from 'react-native';
import { COUNTRIES, COUNTRY_LANGUAGES } from './countries';
import * as flags from './flags';

/** In which order a country's names are written; see `splitName`. */
export type NameOrderType = '0' | '1' | '2' | '3' | '4';

export interface CountryRow {
  code: string;
  /** The country's name in English, and in its own language. */
  value: string;
  localValue: string;
  langCode: string;
  /** That language's name in English, and in itself. */
  lang: string;
  localLang: string;
  /** A few have no flag. */
  img: ImageSourcePropType | undefined;
  type: NameOrderType;
  /** By how much more an exchange credits there; 1 nearly everywhere. */
  tokenIndex: number;
}

const NAME_ORDERS: readonly (readonly [NameOrderType, string])[] = [
  ['1', 'ID MM NP PH VN'],
  ['3', 'CN HK JP KR MO TW'],
  [
    '4',
    'AD AE AF AL AM AZ BD BI DZ EG EH GE IL IN IQ IR JO KG KH KW KZ LA LB LK LR LS LT LY MA MG MN MR MV MY OM PS QA RS SA SY TH TM TN TR UZ YE YT',
  ],
];

const TOKEN_INDEXES: Readonly<Record<string, number>> = {
  AE: 3.76,
  AG: 1.43,
  AT: 4.45,
  AU: 4.76,
  AW: 2.32,
  BB: 1.5,
  BE: 4.15,
  BH: 1.91,
  BM: 5,
  BN: 2.79,
  BS: 2.89,
  CA: 4.01,
  CH: 5,
  CL: 1.3,
  CR: 1.01,
  CW: 1.76,
  CY: 2.39,
  CZ: 1.9,
  DE: 4.2,
  DK: 5,
  EE: 2.01,
  ES: 2.63,
  FI: 4.32,
  FR: 3.67,
  GB: 3.65,
  GR: 1.71,
  HK: 4.39,
  HR: 1.29,
  HU: 1.43,
  IE: 5,
  IL: 3.73,
  IM: 5,
  IS: 5,
  IT: 2.98,
  JP: 3.6,
  KN: 1.67,
  KR: 2.93,
  KW: 2.9,
  KY: 4.09,
  LT: 1.65,
  LU: 5,
  LV: 1.53,
  MO: 5,
  MT: 2.42,
  MU: 1.11,
  NL: 4.59,
  NO: 5,
  NR: 1.23,
  NZ: 3.7,
  OM: 1.22,
  PA: 1.29,
  PL: 1.33,
  PR: 1.9,
  PT: 2.01,
  PW: 1.43,
  QA: 5,
  RO: 1.09,
  SA: 1.97,
  SC: 1.46,
  SE: 4.82,
  SG: 5,
  SI: 2.24,
  SK: 1.66,
  TC: 2.45,
  TT: 1.47,
  US: 5,
  UY: 1.4,
};

const flagOf: Readonly<Record<string, ImageSourcePropType>> = flags;

const nameOrderOf = (code: string): NameOrderType =>
  NAME_ORDERS.find(([, codes]) => codes.includes(code))?.[0] ?? '0';

/** All countries and territories with a code of their own, by that code. */
export const countryTable: readonly CountryRow[] = COUNTRIES.map(
  ([code, value, localValue, langCode]) => {
    const [lang, localLang] = COUNTRY_LANGUAGES[langCode];
    const type = nameOrderOf(code);
    const tokenIndex = TOKEN_INDEXES[code] ?? 1;
    return {
      code,
      value,
      localValue,
      langCode,
      lang,
      localLang,
      img: flagOf[code],
      type,
      tokenIndex,
    };
  },
);
