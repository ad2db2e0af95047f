/*
 * Guards the country table against slips in its data, by totals and by order, and checks how a
 * joined name is split for each kind of name order in use. A deliberate change to the table needs
 * new numbers here.
 */
import { countryTable } from './countryTable';
import { splitName } from './splitName';

/**
 * Counts the rows for each value of one column.
 */
const countBy = (field: 'type' | 'langCode') => {
  const counts: Record<string, number> = {};
  for (const row of countryTable) counts[row[field]] = (counts[row[field]] ?? 0) + 1;
  return counts;
};

it('has every country once, in the order of the codes', () => {
  const codes = countryTable.map(({ code }) => code);
  expect(codes).toHaveLength(249);
  // The set drops repeated codes and `sort` orders them, so a duplicate or a misplaced row makes
  // the lists differ.
  expect(codes).toEqual([...new Set(codes)].sort());
  const texts = countryTable.flatMap((row) => [row.value, row.localValue, row.lang, row.localLang]);
  expect(texts).not.toContain('');
});

it('has the right number of rows for each name order, language and exchange rate', () => {
  // The counts add up to 249. `toEqual` also rules out a row of type 2.
  expect(countBy('type')).toEqual({ 0: 191, 1: 5, 3: 6, 4: 47 });
  // `toMatchObject` lets other languages occur without being listed.
  expect(countBy('langCode')).toMatchObject({
    en: 69,
    fr: 34,
    ar: 23,
    es: 21,
    pt: 8,
    nl: 6,
    de: 4,
  });

  const indexes = countryTable.map(({ tokenIndex }) => tokenIndex);
  expect(indexes.filter((index) => index === 1)).toHaveLength(182);
  expect(indexes.filter((index) => index === 5)).toHaveLength(12);
  expect(Math.max(...indexes.filter((index) => index < 5))).toBe(4.82);
});

it('has a flag for all but seven', () => {
  const without = countryTable.filter(({ img }) => !img).map(({ code }) => code);
  expect(without).toEqual(['BL', 'BQ', 'CW', 'ME', 'MF', 'SS', 'SX']);
  // The empty list makes `flatMap` skip a country without a flag: 249 - 7 = 242, and no two share
  // one.
  const flags = countryTable.flatMap(({ img }) => img ?? []);
  expect(new Set(flags).size).toBe(242);
});

describe('a name of three parts', () => {
  // The codes stand for the types 0, 1, 3 and 4. Small letters match no row, so the name stays
  // empty.
  it.each([
    ['DE', ['A', 'B', 'C'], 'A B C'],
    ['VN', ['C', 'B', 'A'], 'A B C'],
    ['JP', ['C', '', 'A'], 'A C'],
    ['TH', ['C', '', ''], 'C'],
    ['vn', ['', '', ''], ''],
  ])('is split in the order of %s', (code, [givenName, middleName, familyName], nameSliced) => {
    const parts = { givenName, middleName, familyName, nameSliced };
    expect(splitName(code, 'A_B_C')).toEqual(parts);
    // A fourth part is ignored.
    expect(splitName(code, 'A_B_C_D')).toEqual(parts);
  });

  it('keeps an empty place for a missing part', () => {
    expect(splitName('DE', 'A__C').nameSliced).toBe('A  C');
    expect(splitName('DE', 'A').nameSliced).toBe('A  ');
    // For TH the third part counts, and "A" has none. UK isn't a code in the table. Both give
    // empty names.
    expect(splitName('TH', 'A')).toEqual(splitName('UK', 'A_B_C'));
  });
});
