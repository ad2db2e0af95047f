import { readdirSync } from 'node:fs';
import { join } from 'node:path';
import { LANGUAGE_CODES } from '@/config/languages';
import agreedTexts from './agreedTexts.json';
import { enTranslations, gameTexts } from './en';

type Texts = Record<string, string>;

/** The texts by key, those of a group as `group.key`. */
function flat(table: object, above = ''): Texts {
  return Object.fromEntries(
    Object.entries(table).flatMap(([key, value]: [string, unknown]) =>
      typeof value === 'object' && value !== null
        ? Object.entries(flat(value, `${above}${key}.`))
        : [[above + key, String(value)]],
    ),
  );
}

const english = flat(enTranslations);
const isOfGame = (key: string) => key in gameTexts;

/** Arabic and Portuguese have some texts under a second key. */
const SECOND_KEYS = [
  ...['Conditions_for_KYC', 'Notes_on_KYC', 'Re-register KYC', 'Token_Expired'],
  ...['conditions', 're-login-msg', 'server_under_maintenance'],
];

/** The texts that a table lacks, and those that only it has, apart from the game's. */
const DIFFERENCES: Record<string, { lacks?: string[]; adds?: string[] }> = {
  ar: { adds: SECOND_KEYS },
  fa: { lacks: ['text_here'], adds: ['Text Here'] },
  fr: { lacks: ['exchangingKOVA_more_than_10'] },
  hi: { lacks: ['exchangingKOVA_more_than'] },
  ko: { lacks: ['exchangingKOVA_more_than'] },
  ne: { adds: ['4ConditionsKyc'] },
  pt: { adds: SECOND_KEYS },
};

/** Japanese alone spells the key of the general error as English does. */
const spelled = (code: string, key: string) =>
  key === 'Something_error' && code !== 'ja' ? 'Somthing_error' : key;

/** What the app fills in, splits at or colours. */
const marksOf = (text: string) =>
  (text.match(/\{\{ ?\w+ ?\}\}|\{n\}|___[A-Z_]+___/g) ?? [])
    .map((mark) => mark.replaceAll(' ', ''))
    .sort();

/** The scripts of the languages that have others than Latin letters. */
const SCRIPTS: Record<string, string[]> = {
  ar: ['Arabic'],
  fa: ['Arabic'],
  hi: ['Devanagari'],
  ja: ['Han', 'Hiragana', 'Katakana'],
  ko: ['Hangul'],
  my: ['Myanmar'],
  ne: ['Devanagari'],
  ru: ['Cyrillic'],
  th: ['Thai'],
  ur: ['Arabic'],
  zh: ['Han'],
  zh_TW: ['Han'],
};

/** Finds a letter that the language doesn't have. The sign of the coin is a letter too. */
function foreignLetter(code: string): RegExp {
  const own = ['Latin', 'Common', ...(SCRIPTS[code] ?? [])];
  return new RegExp(`(?=\\p{L})[^ϟ${own.map((name) => `\\p{Script=${name}}`).join('')}]`, 'u');
}

/** Sentences that were agreed on in English. */
const ENGLISH_SENTENCES = ['invvalid_pass', 'Witness_ID_not_Available', 'contentNotice2'];

const load = (code: string): Texts => {
  const file: Record<string, object> = jest.requireActual(join(__dirname, code));
  return flat(file[`${code}Translations`] ?? {});
};

const codes = LANGUAGE_CODES.filter(
  (code) => code !== 'en' && readdirSync(__dirname).includes(`${code}.ts`),
);

describe.each(codes)('the texts in %s', (code) => {
  const table = load(code);

  it('have the keys of the English ones', () => {
    const { lacks = [], adds = [] } = DIFFERENCES[code] ?? {};
    const expected = Object.keys(english)
      .filter((key) => !isOfGame(key) && !lacks.includes(key))
      .map((key) => spelled(code, key));
    expect(Object.keys(table).sort()).toEqual([...expected, ...adds].sort());
  });

  it('keep the placeholders and markers', () => {
    const marks = (texts: Texts) =>
      Object.fromEntries(Object.entries(texts).map(([key, text]) => [key, marksOf(text)]));
    const expected = marks(english);
    expect(marks(table)).toEqual(
      Object.fromEntries(Object.keys(table).map((key) => [key, expected[key] ?? []])),
    );
  });

  // Some texts are agreed on to the letter, odd ones too.
  it('keep the agreed wording', () => {
    const agreed: Texts = Object.entries(agreedTexts).find(([other]) => other === code)?.[1] ?? {};
    expect(table).toEqual(expect.objectContaining(agreed));
  });

  it('are in that language', () => {
    const letter = foreignLetter(code);
    const isForeign = (key: string) =>
      letter.test(table[key] ?? '') ||
      (table[key] === english[key] && /(\w+\W+){4}/.test(table[key] ?? ''));
    const foreign = Object.keys(table).filter(isForeign);
    expect(foreign.filter((key) => !ENGLISH_SENTENCES.includes(key))).toEqual([]);
  });

  // Those outside of groups are older, and call the coins by several names.
  it('name the same coins', () => {
    const coinsIn = (text = '') => [...new Set(text.match(/[a-z]?Kova|KOVA|Zibu/g))].sort();
    const grouped = Object.keys(table).filter((key) => key.includes('.') && key in english);
    expect(grouped.map((key) => [key, coinsIn(table[key])])).toEqual(
      grouped.map((key) => [key, coinsIn(english[key])]),
    );
  });

  it('are all there', () => {
    expect(Object.keys(table).filter((key) => !table[key]?.trim())).toEqual([]);
  });
});

test('no word in Burmese has the digit zero in place of the letter that looks like it', () => {
  const words = Object.values(load('my')).flatMap((text) => text.split(/\s+/));
  expect(words.filter((word) => /(?<![၀-၉])၀/.test(word))).toEqual([]);
});

test('French marks can’t stand alone in the next line', () => {
  const loose = Object.values(load('fr')).filter((text) => /[^\s,] [?!:;»]|« /.test(text));
  expect(loose).toEqual([]);
});
