import { readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import { act, render, screen } from '@testing-library/react-native';
import { type ByLanguage, LANGUAGE_CODES } from '@/config/languages';
import { ORDER_TEXTS } from '@/locales/orderTexts';
import { switchLanguage } from '@/locales/switchLanguage';
import { OpenOrderNotice } from './wallet/components/OpenOrderNotice';

type Table = ByLanguage<object | string>;

const SOURCES = join(__dirname, '..');

/** The tables that hold a few texts in all languages, by name. */
const TABLES = readdirSync(SOURCES, { recursive: true, encoding: 'utf8' })
  .filter((file) => /\.tsx?$/.test(file))
  .flatMap((file): [name: string, Table][] => {
    const code = readFileSync(join(SOURCES, file), 'utf8');
    const names = [...code.matchAll(/^export const (\w+): ByLanguage</gm)];
    return names.map(([, name = '']) => [name, jest.requireActual(`../${file}`)[name]]);
  });

const textsOf = (texts: object | string): string[] =>
  typeof texts === 'string' ? [texts] : Object.values(texts);

const coinsIn = (text: string) => [...new Set(text.match(/[a-z]?Kova|KOVA|Zibu/g))].sort();

test.each(TABLES)('%s names the same coins in all languages', (_, table) => {
  const expected = textsOf(table.en).map(coinsIn);
  for (const code of LANGUAGE_CODES) {
    expect([code, textsOf(table[code]).map(coinsIn)]).toEqual([code, expected]);
  }
});

// A phone reads a line from the side of its first letter.
test.each(TABLES)('%s has no Arabic text that begins in Latin', (_, table) => {
  for (const text of [table.ar, table.fa, table.ur].flatMap(textsOf)) {
    expect(text).toMatch(/^\p{Script=Arabic}/u);
  }
});

// Else the mark may stand alone in the next line.
test.each(TABLES)('%s has French marks that stay with their words', (_, table) => {
  for (const text of textsOf(table.fr)) expect(text).not.toMatch(/ [?!:;»]|« /);
});

test('an open screen follows the language of the app', async () => {
  await render(<OpenOrderNotice />);
  for (const code of ['de', 'en'] as const) {
    await act(() => switchLanguage(code));
    expect(screen.getByText(ORDER_TEXTS[code].title)).toBeOnTheScreen();
  }
});
