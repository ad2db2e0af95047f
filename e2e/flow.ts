import { test as base } from '@playwright/test';
import type { RunningFrame } from '../services/frame/server';
import { startServices } from '../services/start';
import { APP_BUILD, BENCH_BUILD } from '../tools/webBuild';

interface Places {
  /** The app with services of its own, empty at first. */
  app: RunningFrame;
  /** Single pieces outside the app: `page.goto(bench.origin + '/app/#name')`. */
  bench: RunningFrame;
}

const serving = (webFolder: string) => startServices({ port: 0, webFolder, testControls: true });

/** Each test gets services of its own, so that flows run side by side. */
export const test = base.extend<Places>({
  // biome-ignore lint/correctness/noEmptyPattern: Playwright reads the names of the fixtures here.
  app: async ({}, use) => {
    const frame = await serving(APP_BUILD.folder);
    await use(frame);
    await frame.close();
  },
  // biome-ignore lint/correctness/noEmptyPattern: as above.
  bench: async ({}, use) => {
    const frame = await serving(BENCH_BUILD.folder);
    await use(frame);
    await frame.close();
  },
});

export { expect } from '@playwright/test';
