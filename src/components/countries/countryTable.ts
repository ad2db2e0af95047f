import type { ImageSourcePropType } from 'react-native';
import { COUNTRY_FACTORS } from '@/config/exchangeRates';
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
  /** How much cKova users from there get for one sKova. */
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

const flagOf: Readonly<Record<string, ImageSourcePropType>> = flags;

const nameOrderOf = (code: string): NameOrderType =>
  NAME_ORDERS.find(([, codes]) => codes.includes(code))?.[0] ?? '0';

/** All countries and territories with a code of their own, by that code. */
export const countryTable: readonly CountryRow[] = COUNTRIES.map(
  ([code, value, localValue, langCode]) => {
    const [lang, localLang] = COUNTRY_LANGUAGES[langCode];
    const type = nameOrderOf(code);
    const tokenIndex = COUNTRY_FACTORS[code] ?? 1;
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
