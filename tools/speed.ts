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
  /** The first field that can be typed into, if there is one. */
  ready?: number;
}

/** All times count from the request of the page, on a slowed processor. */
async function firstScreen(browser: Browser, address: string, firstField?: string): Promise<Times> {
  const context = await browser.newContext({ viewport: PHONE });
  const page = await context.newPage();
  const devtools = await context.newCDPSession(page);
  await devtools.send('Emulation.setCPUThrottlingRate', { rate: SLOWED });
  await page.addInitScript(
    (marks) => {
      new MutationObserver(() => {
        for (const [name, selector] of Object.entries(marks)) {
          if (!selector || !document.querySelector(selector)) continue;
          delete marks[name];
          requestAnimationFrame(() => performance.mark(name));
        }
      }).observe(document, { childList: true, subtree: true });
    },
    { drawn: '#root > div', ready: firstField } as Record<string, string | undefined>,
  );
  await page.goto(address);
  const timeOf = async (name: string) => {
    const entry = await page.waitForFunction(
      (wanted) => performance.getEntriesByName(wanted)[0]?.startTime,
      name,
    );
    return (await entry.jsonValue()) ?? 0;
  };
  const times: Times = {
    painted: await timeOf('first-contentful-paint'),
    drawn: await timeOf('drawn'),
    ready: firstField ? await timeOf('ready') : undefined,
  };
  await context.close();
  return times;
}

interface Place {
  name: string;
  build: WebBuild;
  firstField?: string;
  runs: Times[];
}

/** How long the app's start takes, beside an empty app of the same framework in the same run. */
task(async () => {
  const places: Place[] = [
    { name: 'empty app', build: EMPTY_BUILD, runs: [] },
    { name: 'Velmora', build: APP_BUILD, firstField: '[data-testid=signInId]', runs: [] },
  ];
  for (const { build } of places) await buildWeb(build);
  const browser = await chromium.launch({ executablePath: chromiumPath() });
  for (let run = 0; run < RUNS; run += 1) {
    for (const { build, firstField, runs } of places) {
      const services = await startServices({ port: 0, webFolder: build.folder });
      runs.push(await firstScreen(browser, `${services.origin}/app/`, firstField));
      await services.close();
    }
  }
  await browser.close();
  for (const { name, firstField, runs } of places) {
    const of = (time: keyof Times) => `${median(runs.map((run) => run[time] ?? 0)).toFixed(0)} ms`;
    const ready = firstField ? `, ready for typing after ${of('ready')}` : '';
    console.log(
      `${name}: on the screen after ${of('painted')}, by script after ${of('drawn')}${ready}`,
    );
  }
});
