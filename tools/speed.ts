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

/** From the request of the page until its first text or picture is painted, on a slowed processor. */
async function firstScreen(browser: Browser, address: string): Promise<number> {
  const context = await browser.newContext({ viewport: PHONE });
  const page = await context.newPage();
  const devtools = await context.newCDPSession(page);
  await devtools.send('Emulation.setCPUThrottlingRate', { rate: SLOWED });
  await page.goto(address);
  const time = await page.evaluate(
    () =>
      new Promise<number>((resolve) => {
        new PerformanceObserver((list) => {
          for (const paint of list.getEntriesByName('first-contentful-paint')) {
            resolve(paint.startTime);
          }
        }).observe({ type: 'paint', buffered: true });
      }),
  );
  await context.close();
  return time;
}

/** How long the app's start takes, beside an empty app of the same framework in the same run. */
task(async () => {
  const places: Record<string, { build: WebBuild; times: number[] }> = {
    'empty app': { build: EMPTY_BUILD, times: [] },
    'first screen': { build: APP_BUILD, times: [] },
  };
  for (const { build } of Object.values(places)) await buildWeb(build);
  const browser = await chromium.launch({ executablePath: chromiumPath() });
  for (let run = 0; run < RUNS; run += 1) {
    for (const { build, times } of Object.values(places)) {
      const services = await startServices({ port: 0, webFolder: build.folder });
      times.push(await firstScreen(browser, `${services.origin}/app/`));
      await services.close();
    }
  }
  await browser.close();

  const empty = median(places['empty app']?.times ?? []);
  for (const [name, { times }] of Object.entries(places)) {
    const time = median(times);
    console.log(`${name.padEnd(14)} ${time.toFixed(0)} ms, ${(time / empty).toFixed(2)} times`);
  }
});
