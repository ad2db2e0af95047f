import type { Browser } from '@playwright/test';
import { HOUR_MS, startOfDay } from '@/rules/dates';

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
 * Sets the clocks of the flows, their services and their pages to four in the morning in UTC. In Los
 * Angeles, where flows run, it is still the day before, so code that uses the phone's own day fails. Around
 * midnight the app sends nothing that needs a one-time value, and a day could end in the middle of a flow.
 */
export function beginInTheMorning(browser: Browser): void {
  const by = startOfDay(Date.now()) + 4 * HOUR_MS - Date.now();
  moveClock(by);
  const open = browser.newContext.bind(browser);
  browser.newContext = async (options) => {
    const context = await open(options);
    await context.addInitScript(moveClock, by);
    return context;
  };
}
