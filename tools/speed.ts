import './settings';

import { type Browser, type CDPSession, chromium, type Page } from '@playwright/test';
import { SERVICE_PATHS } from '@/config/servicePaths';
import { drawAll } from '../art/draw';
import { control } from '../e2e/flow';
import { openTiles } from '../e2e/land';
import { fightScene, openFromMenu, press, startFight, tab } from '../e2e/page';
import { startServices } from '../services/start';
import { chromiumPath, ensureChromium } from './chromium';
import { type Movement, measureSmoothness, PHONE, throttleCpu } from './frameRates';
import { measureOpenings } from './openingTimes';
import { task } from './task';
import { APP_BUILD, buildWeb, EMPTY_BUILD, type WebBuild } from './webBuild';

const RUNS = 9;
const OPENING_RUNS = 3;
/** Each takes as long as a user on such a line waits. */
const SLOW_LINE_RUNS = 3;
const FIRST_FIELD = '[data-testid=signInId]';

/**
 * Without a graphics chip, Chromium would copy each picture of the map back into the page before it goes on.
 * With this the page is put together where the map is drawn, as on every phone.
 */
const LIKE_A_PHONE = '--use-angle=swiftshader';

const median = (times: readonly number[]) =>
  [...times].sort((a, b) => a - b)[times.length >> 1] ?? 0;

type Throttle = (devtools: CDPSession) => Promise<unknown>;

/** 60 KB a second. */
const throttleNetwork: Throttle = (devtools) =>
  devtools.send('Network.emulateNetworkConditions', {
    offline: false,
    latency: 100,
    downloadThroughput: 60_000,
    uploadThroughput: 60_000,
  });

interface Times {
  /** The first text or picture on the screen. */
  painted: number;
  /** The first screen that the app's own script has drawn. */
  drawn: number;
  /** The first field that can be typed into, if there is one. */
  ready?: number;
}

interface Place {
  build: WebBuild;
  /** Where the first field that can be typed into is, if there is one. */
  firstField?: string;
}

/** All times count from the request of the page. */
async function measureStart(
  browser: Browser,
  { build, firstField }: Place,
  throttle: Throttle,
): Promise<Times> {
  const services = await startServices({ port: 0, webFolder: build.folder });
  const context = await browser.newContext({ viewport: PHONE });
  const page = await context.newPage();
  await throttle(await context.newCDPSession(page));
  const marked: Partial<Record<string, string>> = { drawn: '#root > div', ready: firstField };
  await page.addInitScript((marks) => {
    new MutationObserver(() => {
      for (const [name, selector] of Object.entries(marks)) {
        if (!selector || !document.querySelector(selector)) continue;
        delete marks[name];
        requestAnimationFrame(() => performance.mark(name));
      }
    }).observe(document, { childList: true, subtree: true });
  }, marked);
  await page.goto(`${services.origin}/app/`);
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
  await services.close();
  return times;
}

const openTab = (name: string) => (page: Page) => tab(page, name).click();

/** Draws the map around in circles for five seconds, with an event every 8 ms as from a finger. */
const dragMap = (page: Page): Promise<unknown> =>
  page.locator('canvas').evaluate(async (canvas) => {
    const start = performance.now();
    for (let now = start; now < start + 5000; now = performance.now()) {
      const angle = (now - start) / 500;
      const clientX = innerWidth / 2 + 140 * Math.cos(angle);
      const clientY = innerHeight / 2 + 240 * Math.sin(angle);
      const type = now === start ? 'mousedown' : 'mousemove';
      canvas.dispatchEvent(new MouseEvent(type, { clientX, clientY, buttons: 1, bubbles: true }));
      await new Promise((next) => setTimeout(next, 8));
    }
  });

/** Up and down the whole list, as fast as somebody looks for a name. */
async function scrollList(page: Page): Promise<void> {
  const devtools = await page.context().newCDPSession(page);
  for (const yDistance of [-5000, 5000]) {
    await devtools.send('Input.synthesizeScrollGesture', {
      x: PHONE.width / 2,
      y: PHONE.height / 2,
      yDistance,
      speed: 2000,
      gestureSourceType: 'mouse',
    });
  }
}

/** What moves while the user waits, or under the user's finger. */
const MOVEMENTS: Record<string, Movement> = {
  'the reel': {
    open: openTab('Spin'),
    start: async (page, origin) => {
      await control(page, origin, 'faults', { [`${SERVICE_PATHS.game}/spin`]: { delay: 10_000 } });
      await press(page, 'SPIN');
    },
    whileMoving: (page) => page.waitForTimeout(5000),
  },
  'a fight': {
    open: openTab('Fight'),
    start: async (page) => {
      await startFight(page);
      await fightScene(page).waitFor();
    },
    whileMoving: (page) => page.waitForTimeout(6000),
  },
  'a long list': {
    open: async (page) => {
      await openFromMenu(page, 'Ranking');
      await page.getByTestId('leaderboardRow').first().waitFor();
      // Until the menu has faded away, it takes the scrolling.
      await page.waitForTimeout(1000);
    },
    whileMoving: scrollList,
  },
  'the land map': {
    open: async (page) => {
      await openTiles(page);
      // The tiles are still to be drawn.
      await page.waitForTimeout(1000);
    },
    whileMoving: dragMap,
  },
};

const ms = (runs: readonly Times[], time: keyof Times) =>
  `${median(runs.map((run) => run[time] ?? 0)).toFixed(0)} ms`;

/** The benchmark: how quick the app is. Its start stands beside that of an empty app of the same framework. */
task(async () => {
  await ensureChromium();
  await drawAll();
  const empty: Place = { build: EMPTY_BUILD };
  const app: Place = { build: APP_BUILD, firstField: FIRST_FIELD };
  for (const { build } of [empty, app]) await buildWeb(build);

  const browser = await chromium.launch({ executablePath: chromiumPath(), args: [LIKE_A_PHONE] });
  const emptyRuns: Times[] = [];
  const appRuns: Times[] = [];
  const slowLineRuns: Times[] = [];
  for (let run = 0; run < RUNS; run += 1) {
    emptyRuns.push(await measureStart(browser, empty, throttleCpu));
    appRuns.push(await measureStart(browser, app, throttleCpu));
  }
  for (let run = 0; run < SLOW_LINE_RUNS; run += 1) {
    slowLineRuns.push(await measureStart(browser, app, throttleNetwork));
  }
  for (const [name, runs] of [
    ['empty app', emptyRuns],
    ['Velmora', appRuns],
  ] as const) {
    console.log(
      `${name}: on the screen after ${ms(runs, 'painted')}, by script after ${ms(runs, 'drawn')}`,
    );
  }
  console.log(
    `Velmora can be typed into after ${ms(appRuns, 'ready')}, on a line of 60 KB/s after ${ms(slowLineRuns, 'ready')}`,
  );

  const openingRuns: Record<string, number>[] = [];
  for (let run = 0; run < OPENING_RUNS; run += 1) openingRuns.push(await measureOpenings(browser));
  const openings = Object.keys(openingRuns[0] ?? {}).map(
    (name) => `${name} after ${median(openingRuns.map((run) => run[name] ?? 0)).toFixed(0)} ms`,
  );
  console.log(`First opened by a press: ${openings.join(', ')}`);

  for (const [name, movement] of Object.entries(MOVEMENTS)) {
    const { late, longest, work } = await measureSmoothness(browser, movement);
    console.log(
      `On a slow processor, ${name} has ${(100 * late).toFixed(1)} % late frames; the longest takes ${longest.toFixed(0)} ms, and each needs ${work.toFixed(1)} ms of the processor`,
    );
  }
  await browser.close();
});
