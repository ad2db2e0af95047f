import { type Browser, chromium } from '@playwright/test';
import { startServices } from '../services/start';
import { chromiumPath } from './chromium';
import { task } from './task';
import { APP_BUILD, buildWeb, EMPTY_BUILD, type WebBuild } from './webBuild';

const RUNS = 9;
const SLOWED = 4;
const PHONE = { width: 390, height: 844 };

const median = (times: readonly number[]) =>
  [...times].sort((a, b) => a - b)[times.length >> 1] ?? 0;

interface Times {
  /** The first text or picture on the screen. */
  painted: number;
  /** The first screen that the app's own script has drawn. */
  drawn: number;
}

/** Both times count from the request of the page, on a slowed processor. */
async function firstScreen(browser: Browser, address: string): Promise<Times> {
  const context = await browser.newContext({ viewport: PHONE });
  const page = await context.newPage();
  const devtools = await context.newCDPSession(page);
  await devtools.send('Emulation.setCPUThrottlingRate', { rate: SLOWED });
  await page.addInitScript(() => {
    new MutationObserver((_, observer) => {
      if (!document.querySelector('#root > div')) return;
      observer.disconnect();
      requestAnimationFrame(() => performance.mark('drawn'));
    }).observe(document, { childList: true, subtree: true });
  });
  await page.goto(address);
  const [painted, drawn] = await Promise.all(
    ['first-contentful-paint', 'drawn'].map(async (name) => {
      const entry = await page.waitForFunction(
        (wanted) => performance.getEntriesByName(wanted)[0]?.startTime,
        name,
      );
      return (await entry.jsonValue()) ?? 0;
    }),
  );
  await context.close();
  return { painted: painted ?? 0, drawn: drawn ?? 0 };
}

/** How long the app's start takes, beside an empty app of the same framework in the same run. */
task(async () => {
  const places: { name: string; build: WebBuild; runs: Times[] }[] = [
    { name: 'empty app', build: EMPTY_BUILD, runs: [] },
    { name: 'Velmora', build: APP_BUILD, runs: [] },
  ];
  for (const { build } of places) await buildWeb(build);
  const browser = await chromium.launch({ executablePath: chromiumPath() });
  for (let run = 0; run < RUNS; run += 1) {
    for (const { build, runs } of places) {
      const services = await startServices({ port: 0, webFolder: build.folder });
      runs.push(await firstScreen(browser, `${services.origin}/app/`));
      await services.close();
    }
  }
  await browser.close();
  for (const { name, runs } of places) {
    const painted = median(runs.map((run) => run.painted));
    const drawn = median(runs.map((run) => run.drawn));
    console.log(
      `${name}: on the screen after ${painted.toFixed(0)} ms, by script after ${drawn.toFixed(0)} ms`,
    );
  }
});
