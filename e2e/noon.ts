import type { Browser } from '@playwright/test';
import { DAY_MS, startOfDay } from '@/rules/dates';

/** Moves the clock of this process or, when a page runs it, of that page. */
function moveClock(by: number): void {
  const { now } = Date;
  globalThis.Date = new Proxy(Date, {
    construct: (real, given, made) =>
      Reflect.construct(real, given.length > 0 ? given : [now() + by], made),
    get: (real, name) => (name === 'now' ? () => now() + by : Reflect.get(real, name)),
  });
}

/**
 * Lets it be noon in UTC for the flows, their services and their pages. Around midnight the app sends
 * nothing that needs a one-time value, and a day could end in the middle of a flow.
 */
export function beginAtNoon(browser: Browser): void {
  const by = startOfDay(Date.now()) + DAY_MS / 2 - Date.now();
  moveClock(by);
  const open = browser.newContext.bind(browser);
  browser.newContext = async (options) => {
    const context = await open(options);
    await context.addInitScript(moveClock, by);
    return context;
  };
}
