import './tools/settings';

import { defineConfig } from '@playwright/test';
import { chromiumPath } from './tools/chromium';

/** Far more than a step takes, so that a flow also passes while the machine is busy. */
const STEP_MS = 30_000;

export default defineConfig({
  testDir: 'e2e',
  testMatch: '**/*.flow.ts',
  fullyParallel: true,
  workers: process.env.CI ? 4 : undefined,
  retries: 0,
  timeout: 6 * STEP_MS,
  expect: { timeout: STEP_MS },
  reporter: 'list',
  outputDir: `${process.env.VELMORA_BUILD_FOLDER ?? 'build'}/flows`,
  use: {
    viewport: { width: 360, height: 760 },
    locale: 'en-US',
    timezoneId: 'UTC',
    screenshot: 'only-on-failure',
    // Pictures of each moment would take a third of the processor's time. The trace has the page itself.
    trace: { mode: 'retain-on-failure', screenshots: false, snapshots: true, sources: true },
    launchOptions: { executablePath: chromiumPath() },
  },
});
