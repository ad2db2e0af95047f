/*
 * Builds the web app, serves it locally and walks a signed-in, phone-sized page through it, taking
 * a screenshot after each step. The screenshots gather as data URLs in one string, which a second,
 * wider page shows side by side; a screenshot of that page becomes `docs/velmora.png`. All steps
 * act on the same page, so each one starts where the step before it ended, and their order
 * matters.
 */
import './settings';

import { chromium, type Page } from '@playwright/test';
import { colors } from '@/config/theme';
import { skipGreetings } from '../e2e/flow';
import { showTiles } from '../e2e/land';
import { mainTab, press } from '../e2e/page';
import { signInAs } from '../e2e/people';
import { startServices } from '../services/start';
import { chromiumPath } from './chromium';
import { task } from './task';
import { APP_BUILD, buildWeb } from './webBuild';

/** All pictures have loaded by then, and animations have ended. */
const SETTLE_MS = 2500;

/** What leads from each page of the picture to the next one. */
const STEPS: readonly ((page: Page) => Promise<unknown>)[] = [
  (page) => page.getByTestId('gameHome').waitFor(),
  (page) => press(page, 'Open the main pages'),
  async (page) => {
    await mainTab(page, 'Land').click();
    await showTiles(page);
  },
  async (page) => {
    await press(page, 'Leave');
    await mainTab(page, 'Assets').click();
  },
];

/** Draws the README's picture anew, for when the app looks different. */
task(async () => {
  await buildWeb(APP_BUILD);
  // Port 0 lets the system choose a free port, so the address is known only from
  // `services.origin`.
  const services = await startServices({ port: 0, webFolder: APP_BUILD.folder });
  const browser = await chromium.launch({ executablePath: chromiumPath() });
  const phone = await browser.newPage({
    viewport: { width: 360, height: 720 },
    deviceScaleFactor: 2,
  });
  await skipGreetings(phone);
  await signInAs(phone, services.origin, 'alice');
  let pages = '';
  for (const step of STEPS) {
    await step(phone);
    await phone.waitForTimeout(SETTLE_MS);
    pages += `<img src="data:image/png;base64,${(await phone.screenshot()).toString('base64')}">`;
  }

  // The sizes fit four pictures: 360 × 720 scaled to a height of 568 is 284 wide, so four with
  // three gaps of 16 and both margins take 1216 of 1280. The height is 568 + 2 × 16 = 600.
  const sheet = await browser.newPage({ viewport: { width: 1280, height: 600 } });
  await sheet.setContent(`
    <style>
      body { display: flex; gap: 16px; margin: 16px; justify-content: center; background: ${colors.ground} }
      img { height: 568px; border-radius: 26px }
    </style>
    ${pages}`);
  await sheet.screenshot({ path: 'docs/velmora.png' });
  await browser.close();
  await services.close();
});
