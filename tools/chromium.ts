import { accessSync, constants, existsSync } from 'node:fs';
import { delimiter, join } from 'node:path';
import { run, Trouble } from './run';

const NAMES = ['chromium', 'chromium-browser', 'google-chrome', 'google-chrome-stable'];

/** With fonts for the scripts of all languages that the app speaks. */
const PACKAGES = ['chromium', 'fonts-noto-core', 'fonts-noto-cjk'];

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

/** Installs Chromium where there is none and this process may do so; elsewhere it says what to do. */
export async function ensureChromium(): Promise<void> {
  if (chromiumPath()) return;
  const mayInstall = existsSync('/usr/bin/apt-get') && process.getuid?.() === 0;
  if (!mayInstall) {
    throw new Trouble(
      'This needs Chromium: install it, or name one in the setting CHROMIUM=/path/to/chromium.',
    );
  }
  console.log('Installing Chromium …');
  const trouble = 'Chromium could not be installed.';
  await run('apt-get', ['update'], trouble, { quiet: true });
  await run('apt-get', ['install', '-y', ...PACKAGES], trouble, { quiet: true });
}
