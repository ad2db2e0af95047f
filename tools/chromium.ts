import { accessSync, constants } from 'node:fs';
import { delimiter, join } from 'node:path';
import { install, isInstalled, mayInstall } from './debianPackages';
import { UserError } from './run';

/** Chromium without windows comes first: it runs the flows with a quarter less of the processor's time. */
const WITHOUT_WINDOWS = 'chromium-headless-shell';
const NAMES = [
  WITHOUT_WINDOWS,
  'chromium',
  'chromium-browser',
  'google-chrome',
  'google-chrome-stable',
];

/** For the scripts of all languages that the app speaks. */
const FONTS = ['fonts-noto-core', 'fonts-noto-cjk'];

function runnable(path: string): boolean {
  try {
    accessSync(path, constants.X_OK);
    return true;
  } catch {
    return false;
  }
}

/** The browser that the setting CHROMIUM names, else the first one found on the PATH. */
export function chromiumPath(): string | undefined {
  if (process.env.CHROMIUM) return process.env.CHROMIUM;
  const path: string = process.env.PATH ?? '';
  return path
    .split(delimiter)
    .flatMap((folder) => NAMES.map((name) => join(folder, name)))
    .find(runnable);
}

/**
 * Installs Chromium and the fonts where they are missing and this process may do so. If that fails, any
 * browser that is there will do, and without the fonts some languages only look wrong.
 */
export async function ensureChromium(): Promise<void> {
  const isThere = chromiumPath() !== undefined;
  if (!mayInstall()) {
    if (isThere) return;
    throw new UserError(
      'This needs Chromium: install it, or name one in the setting CHROMIUM=/path/to/chromium.',
    );
  }
  const wanted = process.env.CHROMIUM ? FONTS : [WITHOUT_WINDOWS, ...FONTS];
  const missing = wanted.filter((name) => !isInstalled(name));
  if (missing.length === 0) return;
  await install(missing).catch((error) => {
    if (isThere) return console.log(String(error));
    // Some systems only have the whole browser.
    return install(['chromium']);
  });
}
