import type { Browser, Locator, Page } from '@playwright/test';
import { skipGreetings } from '../e2e/flow';
import { button, mainTab, press } from '../e2e/page';
import { passwordOf, typeSignIn } from '../e2e/people';
import { startServices } from '../services/start';
import { PHONE, throttleCpu } from './frameRates';
import { APP_BUILD } from './webBuild';

interface Opening {
  /** Ends with the press that opens it. */
  open: (page: Page) => Promise<unknown>;
  /** What can be pressed once it is there. */
  shows: (page: Page) => Locator;
}

/** In this order. */
const OPENINGS: Record<string, Opening> = {
  'the game': {
    open: (page) => typeSignIn(page, 'alice', passwordOf('alice')),
    shows: (page) => button(page, 'Open the main pages'),
  },
  'the main pages': {
    open: (page) => press(page, 'Open the main pages'),
    shows: (page) => mainTab(page, 'Assets'),
  },
  'the wallet': {
    open: (page) => mainTab(page, 'Assets').click(),
    shows: (page) => button(page, 'Exchange'),
  },
  'the land map': {
    open: (page) => mainTab(page, 'Land').click(),
    shows: (page) => button(page, 'Show the tiles'),
  },
};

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

  const times: Record<string, number> = {};
  for (const [name, { open, shows }] of Object.entries(OPENINGS)) {
    await open(page);
    await shows(page).waitFor();
    times[name] = await page.evaluate(
      () => performance.now() - (performance.getEntriesByName('pressed').at(-1)?.startTime ?? 0),
    );
  }
  times['all of the map, counted from the end of its intro,'] = await mapCompletion(page);
  await context.close();
  await services.close();
  return times;
}
