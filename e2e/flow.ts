import { type APIResponse, test as base, type Page, type Route } from '@playwright/test';
import { mainRoutes } from '@/api/contract/accountRoutes';
import type { AttendanceRecord } from '@/api/contract/records';
import { SERVICE_PATHS } from '@/config/servicePaths';
import { dateKey } from '@/rules/dates';
import type { RunningServer } from '../services/server/server';
import { startServices } from '../services/start';
import { APP_BUILD, BENCH_BUILD } from '../tools/webBuild';
import { FAILURES } from './failures';
import { beginInTheMorning } from './morning';

interface Places {
  /** The app, with services that know only the demo accounts. */
  app: RunningServer;
  /** Single components and screens from `e2e/bench`: `page.goto(bench.origin + '/app/#name')`. */
  bench: RunningServer;
}

interface Options {
  /** Whether the game greets the player and shows notices. Set it with `test.use`. */
  hasGreetings: boolean;
}

const serving = (webFolder: string) => startServices({ port: 0, webFolder, testControls: true });

/** The game's loading bar grows by random steps. This makes them long, so that two of them fill it. */
function takeLongSteps() {
  const { random } = Math;
  Math.random = () => 0.5 + random() / 2;
}

export const ATTENDANCE = `**${SERVICE_PATHS.main}${mainRoutes.attendance.path}`;

/** Lets everybody have checked in today. Otherwise a reminder would lie over the home page. */
async function checkedIn(route: Route): Promise<void> {
  const response = await route.fetch();
  const answer: Partial<AttendanceRecord> = await response.json();
  if (!answer.data) return route.fulfill({ response });
  // A flow may have set the services' clock.
  const today = dateKey(Date.parse(response.headers().date ?? ''));
  const data = { ...answer.data, [today]: {} };
  return route.fulfill({ response, json: { ...answer, data, enabled: false } });
}

/** Stores an entry before the app's first start, which takes over what it finds in local storage. */
export const storeBeforeStart = (page: Page, key: string, text: string) =>
  page.addInitScript((entry) => localStorage.setItem(...entry), [key, text] as const);

/** What the game and the home page show above themselves. It would stop every other flow. */
export async function skipGreetings(page: Page): Promise<void> {
  await storeBeforeStart(page, 'WELCOME_AGREEMENT', '1');
  const none = { success: true, data: [] };
  await page.route(`**${SERVICE_PATHS.notice}/**`, (route) => route.fulfill({ json: none }));
  // A test may end, or break the connection, while an answer is on its way.
  await page.route(ATTENDANCE, (route) => checkedIn(route).catch(() => route.abort()));
}

/** Each test has its own services, so that flows can run at the same time. */
export const test = base.extend<Places & Options, { morning: undefined }>({
  morning: [
    async ({ browser }, use) => {
      beginInTheMorning(browser);
      await use(undefined);
    },
    { scope: 'worker', auto: true },
  ],
  hasGreetings: [false, { option: true }],
  page: async ({ page, hasGreetings }, use) => {
    await page.addInitScript(takeLongSteps);
    if (!hasGreetings) await skipGreetings(page);
    await use(page);
  },
  // biome-ignore lint/correctness/noEmptyPattern: Playwright reads the names of the fixtures here.
  app: async ({}, use) => {
    const server = await serving(APP_BUILD.folder);
    await use(server);
    await server.close();
  },
  // biome-ignore lint/correctness/noEmptyPattern: as above.
  bench: async ({}, use) => {
    const server = await serving(BENCH_BUILD.folder);
    await use(server);
    await server.close();
  },
});

/** Sets the clock of the services, or makes some of their addresses fail. */
export const control = (page: Page, origin: string, what: 'clock' | 'faults', data: object) =>
  page.request.post(`${origin}/test/${what}`, { data });

/**
 * Stops the clock of an open page at this time. Playwright's own clock would show 1970 for a moment, and the
 * app could remind the user of a check-in.
 */
export const stopClock = (page: Page, time: number) =>
  page.evaluate((at) => {
    globalThis.Date = new Proxy(Date, {
      construct: (real, given, made) =>
        Reflect.construct(real, given.length > 0 ? given : [at], made),
      get: (real, name) => (name === 'now' ? () => at : Reflect.get(real, name)),
    });
  }, time);

/** The service carries out the next request to this path, but its answer never arrives. */
export const loseAnswer = (page: Page, path: string) =>
  page.route(path, FAILURES['is carried out, but its answer is lost'], { times: 1 });

/**
 * The content of the next answer from this path. It is read on its way to the app, because the browser keeps
 * no answer that the app reads piece by piece.
 */
export const nextAnswer = (page: Page, path: string) =>
  new Promise<Awaited<ReturnType<APIResponse['json']>>>((resolve, reject) => {
    const read = async (route: Route) => {
      const response = await route.fetch();
      resolve(await response.json());
      await route.fulfill({ response });
    };
    page.route(path, read, { times: 1 }).catch(reject);
  });

export { expect } from '@playwright/test';
