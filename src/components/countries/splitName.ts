/*
 * Takes a joined name apart by the name order of a country. The code leads to a row of
 * `countryTable`, the row's type picks a function from `splits`, and its result is laid over
 * `NO_NAME`, so that each part is a string.
 */
import { countryTable, type NameOrderType } from './countryTable';

interface NameParts {
  givenName: string;
  middleName: string;
  familyName: string;
  /** The name as it is written in the country. */
  nameSliced: string;
}

/**
 * Also returned as it is for an unknown code, so callers must not change the result.
 */
const NO_NAME: NameParts = { givenName: '', middleName: '', familyName: '', nameSliced: '' };

type Split = (first: string, second: string, third: string) => Partial<NameParts>;

/**
 * Each function gets the parts in stored order. For "A_B_C", type 0 writes "A B C" and type 1
 * keeps that order but takes "A" as the family name.
 */
const splits: Record<NameOrderType, Split> = {
  0: (givenName, middleName, familyName) => ({
    givenName,
    middleName,
    familyName,
    nameSliced: `${givenName} ${middleName} ${familyName}`,
  }),
  1: (familyName, middleName, givenName) => ({
    givenName,
    middleName,
    familyName,
    nameSliced: `${familyName} ${middleName} ${givenName}`,
  }),
  // Here the written order is turned round: "A_B_C" becomes "C A".
  2: (familyName, _, givenName) => ({
    givenName,
    familyName,
    nameSliced: `${givenName} ${familyName}`,
  }),
  3: (familyName, _, givenName) => ({
    givenName,
    familyName,
    nameSliced: `${familyName} ${givenName}`,
  }),
  // Only the third part is used, so a name with fewer parts comes out empty.
  4: (_first, _second, givenName) => ({ givenName, nameSliced: givenName }),
};

/** The parts of a stored name, which are joined by "_" in the order of the user's nationality. */
export function splitName(nationalityCode: string, joinedName = ''): NameParts {
  const country = countryTable.find(({ code }) => code === nationalityCode);
  if (!country) return NO_NAME;
  // Missing parts become empty strings, and anything after the third is dropped.
  const [first = '', second = '', third = ''] = joinedName.split('_');
  return { ...NO_NAME, ...splits[country.type](first, second, third) };
}
