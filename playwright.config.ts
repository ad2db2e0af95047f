import './tools/settings';

import { defineConfig } from '@playwright/test';
import { chromiumPath } from './tools/chromium';

export default defineConfig({
  testDir: 'e2e',
  testMatch: '**/*.flow.ts',
  fullyParallel: true,
  workers: process.env.CI ? 4 : undefined,
  retries: 0,
  reporter: 'list',
  outputDir: `${process.env.VELMORA_BUILD_FOLDER ?? 'build'}/flows`,
  use: {
    viewport: { width: 360, height: 760 },
    locale: 'en-US',
    timezoneId: 'UTC',
    screenshot: 'only-on-failure',
    trace: 'retain-on-failure',
    launchOptions: { executablePath: chromiumPath() },
  },
});
