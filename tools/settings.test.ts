/*
 * Checks that `settings.ts` gives the same values from a `.env` file whether or not Expo's reader
 * has loaded that file before. Each case runs in a Node process of its own, inside a temporary
 * folder, and that process prints its environment as JSON for the test to compare.
 */
import { spawnSync } from 'node:child_process';
import { mkdtempSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';

/**
 * What stands after `=` in the file, and the value expected from it. The index makes the name, so
 * the first is `EXPO_PUBLIC_0`. An empty value is to be missing altogether.
 */
const LINES = [
  ['Kx7$mPq2', 'Kx7$mPq2'],
  ['$PATH\\$x', '$PATH\\$x'],
  ['"a #b"', 'a #b'],
  [`'say "a b"' # a note`, 'say "a b"'],
  ['a b\\c', 'a b\\c'],
  ['', undefined],
];
const nameOf = (index: number) => `EXPO_PUBLIC_${index}`;

const expoReader = require.resolve('@expo/env', { paths: [require.resolve('expo/package.json')] });

test.each([
  ['alone', ''],
  ['after Expo', `require(${JSON.stringify(expoReader)}).loadProjectEnv('.');`],
])('each value in .env counts as it stands there: %s', (_, before) => {
  const folder = mkdtempSync(join(tmpdir(), 'settings-'));
  writeFileSync(
    join(folder, '.env'),
    [...LINES.map(([text], index) => `${nameOf(index)}=${text}`), 'GIVEN=by the file'].join('\n'),
  );
  const settings = JSON.stringify(join(__dirname, 'settings.ts'));
  const script = `${before} require(${settings}); console.log(JSON.stringify(process.env));`;
  const { stdout } = spawnSync(
    process.execPath,
    ['--require', require.resolve('tsx/cjs'), '--eval', script],
    { cwd: folder, env: { ...process.env, NODE_ENV: 'production', GIVEN: 'by the shell' } },
  );
  rmSync(folder, { recursive: true });
  const env = JSON.parse(stdout.toString());
  expect(LINES.map((_line, index) => env[nameOf(index)])).toEqual(LINES.map(([, value]) => value));
  // The file sets GIVEN too, but a variable that the process was started with wins.
  expect(env.GIVEN).toBe('by the shell');
});
