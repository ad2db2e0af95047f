import type { Browser, Page } from '@playwright/test';
import { skipGreetings } from '../e2e/flow';
import { mainTab } from '../e2e/page';
import { passwordOf } from '../e2e/people';
import { startServices } from '../services/start';
import { PHONE, throttleCpu } from './frameRates';
import { APP_BUILD } from './webBuild';

/** A button, or an entry of the main pages' tab bar. */
const button = (page: Page, name: string) =>
  page.getByRole('button', { name, exact: true }).or(mainTab(page, name));

/** In this order: what opens, the press that opens it, and a button that it shows once it is there. */
const OPENINGS = [
  { name: 'the game', press: 'LOG IN', shows: 'Open the main pages' },
  { name: 'the main pages', press: 'Open the main pages', shows: 'Assets' },
  { name: 'the wallet', press: 'Assets', shows: 'Exchange' },
  { name: 'the land map', press: 'Land', shows: 'Show the tiles' },
] as const;

/** Notes each moment at which the map draws, and the one at which the scene before it goes away. */
function watchMap() {
  const { drawElements } = WebGL2RenderingContext.prototype;
  WebGL2RenderingContext.prototype.drawElements = function (...shapes) {
    performance.mark('mapDrawn');
    drawElements.apply(this, shapes);
  };
  let hasIntro = false;
  new MutationObserver(() => {
    const hadIntro = hasIntro;
    hasIntro = document.querySelector('[data-testid=landIntro]') !== null;
    if (hadIntro && !hasIntro) performance.mark('introOver');
  }).observe(document, { childList: true, subtree: true });
}

/** From the end of the scene before the map to the moment at which all of the map has been drawn, in ms. */
async function mapCompletion(page: Page): Promise<number> {
  await page.waitForFunction(() => {
    const [last] = performance.getEntriesByName('mapDrawn').slice(-1);
    return last && performance.now() - last.startTime > 1000;
  });
  return page.evaluate(() => {
    const [drawn, introOver] = ['mapDrawn', 'introOver'].map(
      (name) => performance.getEntriesByName(name).at(-1)?.startTime,
    );
    return (drawn ?? 0) - (introOver ?? 0);
  });
}

/** How long the first opening of each takes on a slow processor, in ms, from the press on. */
export async function measureOpenings(browser: Browser): Promise<Record<string, number>> {
  const services = await startServices({ port: 0, webFolder: APP_BUILD.folder });
  const context = await browser.newContext({ viewport: PHONE });
  const page = await context.newPage();
  await skipGreetings(page);
  await page.addInitScript(() =>
    addEventListener('click', () => performance.mark('pressed'), { capture: true }),
  );
  await page.addInitScript(watchMap);
  await throttleCpu(await context.newCDPSession(page));
  await page.goto(`${services.origin}/app/`);
  await page.getByTestId('signInId').fill('alice');
  await page.getByTestId('signInPassword').fill(passwordOf('alice'));

  const times: Record<string, number> = {};
  for (const { name, press, shows } of OPENINGS) {
    await button(page, press).click();
    await button(page, shows).waitFor();
    times[name] = await page.evaluate(
      () => performance.now() - (performance.getEntriesByName('pressed').at(-1)?.startTime ?? 0),
    );
  }
  times['all of the map, counted from the end of its intro,'] = await mapCompletion(page);
  await context.close();
  await services.close();
  return times;
}
