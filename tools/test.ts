import { existsSync } from 'node:fs';
import { drawAll } from '../art/draw';
import { chromiumPath } from './chromium';
import { untilOneTimeValues } from './midnight';
import { run, Trouble } from './run';
import { task } from './task';
import { APP_BUILD, BENCH_BUILD, buildWeb } from './webBuild';

/** The flows need a browser, and fonts for the scripts of all languages. */
const BROWSER_PACKAGES = ['chromium', 'fonts-noto-core', 'fonts-noto-cjk'];

async function ensureBrowser(): Promise<void> {
  if (chromiumPath()) return;
  const mayInstall = existsSync('/usr/bin/apt-get') && process.getuid?.() === 0;
  if (!mayInstall) {
    throw new Trouble(
      'The flows need Chromium: install it, or name one in the setting CHROMIUM=/path/to/chromium.',
    );
  }
  console.log('Installing Chromium for the flows …');
  const trouble = 'Chromium could not be installed.';
  await run('apt-get', ['update'], trouble, { quiet: true });
  await run('apt-get', ['install', '-y', ...BROWSER_PACKAGES], trouble, { quiet: true });
}

/** Registering needs a one-time value, and around midnight (UTC) there is none. */
async function passMidnight(): Promise<void> {
  const wait = untilOneTimeValues(Date.now());
  if (!wait) return;
  console.log(`Waiting ${Math.ceil(wait / 60_000)} minutes: around midnight nobody can register.`);
  await new Promise((resolve) => setTimeout(resolve, wait + 1000));
}

task(async () => {
  await passMidnight();
  await ensureBrowser();
  await drawAll();
  await run('npx', ['tsc', '--noEmit'], 'The type check failed.');
  await run('npx', ['biome', 'check', '--error-on-warnings', '.'], 'The linter found faults.');
  await run('npx', ['jest', '--silent'], 'Unit tests failed.');
  await buildWeb(APP_BUILD);
  await buildWeb(BENCH_BUILD);
  await run('npx', ['playwright', 'test'], 'Flows in the browser failed.');
});
