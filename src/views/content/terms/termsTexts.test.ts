/*
 * Checks that the translations of the terms of use stay parallel to the English text and that
 * loadTerms picks the right text and direction. The first group runs once for each row of the
 * table and compares tags, figures and names, not wording. The tests after it go through
 * loadTerms, which adds the fallback to English and the reading direction.
 */
import { loadTerms } from './loadTerms';
import { termsTextTable } from './termsTextTable';
import { termsTextEn } from './texts/en';

/**
 * Returns the tags in the order of the text, attributes included. A link with another address or a
 * list item in another place therefore counts as a difference.
 */
const tagsOf = (html: string) => html.match(/<[^>]+>/g);
/** In any order, since languages build their sentences differently. */
const figuresOf = (html: string) => html.match(/\d+/g)?.sort();

/** Urdu writes both names in its own letters. */
const namesIn = (code: string) =>
  code === 'ur' ? (['ویلمورا', 'کوانڈریل'] as const) : (['Velmora', 'Quandrel'] as const);

// Each row gives its own code and function, so a failure names the language that caused it.
describe.each(termsTextTable)('the terms in "$code"', ({ code, translate }) => {
  it('have the sections, lists, links and figures of the English ones', async () => {
    // The await serves both kinds of rows: English returns a plain string, the others a promise.
    const own = await translate('Velmora');
    expect(tagsOf(own)).toEqual(tagsOf(termsTextEn('Velmora')));
    // Every run of digits counts, even the 2 in an h2 tag. If English said 13 years and a
    // translation still 12, the sorted lists would differ and the test would fail.
    expect(figuresOf(own)).toEqual(figuresOf(termsTextEn('Velmora')));
  });

  it('name the app in all places, and only when they are asked for with its exact name', async () => {
    const [app, ecosystem] = namesIn(code);
    // Splitting at the app name counts it: 27 occurrences leave 28 pieces. The Indonesian text has
    // one occurrence fewer, hence 27 pieces. The mail address does not count, because it is in
    // lower case.
    const pieces = (await translate('Velmora')).split(app);
    const general = await translate();
    expect(pieces).toHaveLength(code === 'id' ? 27 : 28);
    expect(general).not.toContain(app);
    // Piece 0 ends at the name inside the introduction and piece 1 at the next name. The
    // introduction is worded differently in the general text, so both are left out. The remaining
    // 26 pieces, joined with the ecosystem name, must appear there word for word, which shows that
    // nothing but the name changes after that point.
    expect(general).toContain(pieces.slice(2).join(ecosystem));
    // The selector is case-sensitive, so a name in lower case gives the same text as no name at
    // all.
    expect(await translate('velmora')).toBe(general);
  });
});

it('are English for a language without terms of its own', async () => {
  // Built with the literal name, so this also fails if the app name that loadTerms passes is not
  // exactly 'Velmora'.
  const english = { html: termsTextEn('Velmora'), direction: 'ltr' };
  expect(await loadTerms('zh_TW')).toEqual(english);
});

// Checks the start of each heading, paragraph and list item. The pattern skips an opening bold tag
// and anything that is not a letter, such as '1. ', and then looks for a Latin letter. A line
// beginning with 'KOVA' would match, so such a line has to start with a word in the language's own
// script. The few characters matched after it show in the failure message which line is meant.
it.each(['fa', 'ur'])('let phones read every line in "%s" from the right', async (language) => {
  const { html, direction } = await loadTerms(language);
  // Also proves that the translation itself was loaded, since the fallback to English reports
  // 'ltr'.
  expect(direction).toBe('rtl');
  // A phone takes the direction of a line from its first letter.
  expect(html.match(/<(h2|p|li)>(<b>)?[^<\p{L}]*[a-z].{0,20}/giu)).toBeNull();
});
