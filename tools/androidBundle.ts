import { mkdir, readFile, rm, stat } from 'node:fs/promises';
import { main as entryFile } from '../package.json';
import { run, UserError } from './run';
import { EXPO_ENV } from './webBuild';

const FOLDER = 'build/android';
const SCRIPT = `${FOLDER}/index.android.bundle`;
const BYTECODE = `${SCRIPT}.hbc`;

/** The app's pictures, by the names that Android gives them. */
export const BUNDLE_RESOURCES = `${FOLDER}/res`;

const COMPILERS: Partial<Record<NodeJS.Platform, string>> = {
  darwin: 'osx-bin/hermesc',
  win32: 'win64-bin/hermesc.exe',
};

/** Checks that the app has the same settings as the services. */
async function checkSettings(): Promise<void> {
  // Not before the bundler has run: under Gradle it has to find them by itself.
  await import('./settings');
  const script = await readFile(SCRIPT, 'utf8');
  for (const [name, value] of Object.entries(process.env)) {
    if (!name.startsWith('EXPO_PUBLIC_')) continue;
    // The script has letters beyond ASCII as numbers, so this compares what is between them.
    const parts = JSON.stringify(value).split(/[^ -~]+/);
    if (!parts.every((part) => script.includes(part))) {
      throw new UserError(`The app for the phone lacks the setting ${name}, or has another value.`);
    }
  }
}

/** Bundles the app by the commands that Gradle runs, and returns the size of its code. */
export async function bundleForAndroid(): Promise<number> {
  await rm(FOLDER, { recursive: true, force: true });
  await mkdir(FOLDER, { recursive: true });
  await run(
    'npx',
    [
      ...['expo', 'export:embed', '--platform', 'android', '--dev', 'false', '--minify', 'false'],
      ...['--entry-file', entryFile, '--bundle-output', SCRIPT, '--assets-dest', BUNDLE_RESOURCES],
    ],
    'The Android bundle failed.',
    { env: EXPO_ENV, quiet: true },
  );
  await checkSettings();
  const compiler = COMPILERS[process.platform] ?? 'linux64-bin/hermesc';
  await run(
    `node_modules/hermes-compiler/hermesc/${compiler}`,
    ['-w', '-O', '-output-source-map', '-emit-binary', '-out', BYTECODE, SCRIPT],
    'The phone’s engine can’t compile the Android bundle.',
    { quiet: true },
  );
  return (await stat(BYTECODE)).size;
}
