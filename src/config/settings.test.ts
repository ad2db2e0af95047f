/*
 * Checks that `.env.example` and the sources under `src` name the same settings.
 */
import { readdirSync, readFileSync } from 'node:fs';

const settingsIn = (text: string) => text.match(/EXPO_PUBLIC_[A-Z_]*[A-Z]/g) ?? [];

it('lists every setting that the app reads in .env.example, and no other', () => {
  const sources = readdirSync('src', { recursive: true, encoding: 'utf8' })
    .filter((name) => /\.tsx?$/.test(name))
    .map((name) => readFileSync(`src/${name}`, 'utf8'));
  const listed = settingsIn(readFileSync('.env.example', 'utf8'));
  // Only the sources' names lose their duplicates, so a name listed twice fails.
  expect(listed.sort()).toEqual([...new Set(sources.flatMap(settingsIn))].sort());
});
