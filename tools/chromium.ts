import { spawnSync } from 'node:child_process';
import { accessSync, constants, existsSync } from 'node:fs';
import { delimiter, join } from 'node:path';
import { run, Trouble } from './run';

const NAMES = ['chromium', 'chromium-browser', 'google-chrome', 'google-chrome-stable'];

/** For the scripts of all languages that the app speaks. */
const FONTS = ['fonts-noto-core', 'fonts-noto-cjk'];

const isInstalled = (name: string) => spawnSync('dpkg-query', ['-W', name]).status === 0;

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
 * Installs Chromium and the fonts where they are missing and this process may do so. Without Chromium it
 * then says what to do; without the fonts some languages only look wrong.
 */
export async function ensureChromium(): Promise<void> {
  const isThere = chromiumPath() !== undefined;
  const mayInstall = existsSync('/usr/bin/apt-get') && process.getuid?.() === 0;
  if (!mayInstall) {
    if (isThere) return;
    throw new Trouble(
      'This needs Chromium: install it, or name one in the setting CHROMIUM=/path/to/chromium.',
    );
  }
  const fonts = FONTS.filter((name) => !isInstalled(name));
  const missing = isThere ? fonts : ['chromium', ...fonts];
  if (missing.length === 0) return;
  console.log(`Installing ${missing.join(', ')} …`);
  const trouble = `Could not install ${missing.join(', ')}.`;
  try {
    await run('apt-get', ['update'], trouble, { quiet: true });
    await run('apt-get', ['install', '-y', ...missing], trouble, { quiet: true });
  } catch (error) {
    if (!isThere) throw error;
    console.log(trouble);
  }
}
