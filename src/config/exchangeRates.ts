/** The exchange rate from sKova to cKova, by country code. All other countries get 1. */
// biome-ignore format: a table reads better by the row
export const COUNTRY_FACTORS: Readonly<Record<string, number>> = {
  BM: 5, CH: 5, DK: 5, IE: 5, IM: 5, IS: 5, LU: 5, MO: 5, NO: 5, QA: 5, SG: 5, US: 5,
  AE: 3.76, AG: 1.43, AT: 4.45, AU: 4.76, AW: 2.32, BB: 1.5, BE: 4.15, BH: 1.91, BN: 2.79, BS: 2.89,
  CA: 4.01, CL: 1.3, CR: 1.01, CW: 1.76, CY: 2.39, CZ: 1.9, DE: 4.2, EE: 2.01, ES: 2.63, FI: 4.32,
  FR: 3.67, GB: 3.65, GR: 1.71, HK: 4.39, HR: 1.29, HU: 1.43, IL: 3.73, IT: 2.98, JP: 3.6, KN: 1.67,
  KR: 2.93, KW: 2.9, KY: 4.09, LT: 1.65, LV: 1.53, MT: 2.42, MU: 1.11, NL: 4.59, NR: 1.23, NZ: 3.7,
  OM: 1.22, PA: 1.29, PL: 1.33, PR: 1.9, PT: 2.01, PW: 1.43, RO: 1.09, SA: 1.97, SC: 1.46, SE: 4.82,
  SI: 2.24, SK: 1.66, TC: 2.45, TT: 1.47, UY: 1.4,
};

/** The smallest amount of gKova or zibu that can be exchanged for the other. */
export const EXCHANGE_MIN_AMOUNT = 10;
/** The smallest amount of any other exchange. */
export const OTHER_EXCHANGE_MIN_AMOUNT = 2;
