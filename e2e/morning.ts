import type { Browser, BrowserContext } from '@playwright/test';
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
  const withClock = async (opening: Promise<BrowserContext>) => {
    const context = await opening;
    await context.addInitScript(moveClock, by);
    return context;
  };
  const open = browser.newContext.bind(browser);
  browser.newContext = (options) => withClock(open(options));
  const chromium = browser.browserType();
  const openProfile = chromium.launchPersistentContext.bind(chromium);
  chromium.launchPersistentContext = (folder, options) => withClock(openProfile(folder, options));
}
