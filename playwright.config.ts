import './tools/settings';

import { defineConfig } from '@playwright/test';
import { chromiumPath } from './tools/chromium';

/** Far more than a step takes, so that a flow also passes while the machine is busy. */
const STEP_MS = 30_000;

/** Each flow is over before code that was compiled a second time, to run faster, would have paid off. */
const COMPILE_ONCE = '--js-flags=--no-maglev --no-wasm-tier-up --no-wasm-dynamic-tiering';

/** As for the unit tests: here, code that uses the phone's own day by mistake gets a wrong one. */
const TIME_ZONE = 'America/Los_Angeles';
process.env.TZ = TIME_ZONE;

export default defineConfig({
  testDir: 'e2e',
  testMatch: '**/*.flow.ts',
  fullyParallel: true,
  workers: '100%',
  retries: 0,
  timeout: 6 * STEP_MS,
  expect: { timeout: STEP_MS },
  reporter: 'list',
  outputDir: 'build/flows',
  use: {
    viewport: { width: 360, height: 760 },
    locale: 'en-US',
    timezoneId: TIME_ZONE,
    screenshot: 'only-on-failure',
    // Pictures of each moment would take a third of the processor's time. The trace has the page itself.
    // Where nobody opens it afterwards, there is none.
    trace: process.env.CI
      ? 'off'
      : { mode: 'retain-on-failure', screenshots: false, snapshots: true, sources: true },
    launchOptions: { executablePath: chromiumPath(), args: [COMPILE_ONCE] },
  },
});
