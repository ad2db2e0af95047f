import './settings';

import { drawAll } from '../art/draw';
import { ensureChromium } from './chromium';
import { run } from './run';
import { task } from './task';
import { APP_BUILD, BENCH_BUILD, buildWeb } from './webBuild';

const runUnitTests = (...options: string[]) =>
  run('npx', ['jest', ...options], 'Unit tests failed.');

/** Waits for all of them, also when one fails: what still ran would disturb the next attempt. */
async function inParallel(...tasks: readonly Promise<unknown>[]): Promise<void> {
  const failed = (await Promise.allSettled(tasks)).find(({ status }) => status === 'rejected');
  if (failed?.status === 'rejected') throw failed.reason;
}

/** The flows run on these builds, so what has changed is built first. */
const buildBoth = () => inParallel(buildWeb(APP_BUILD), buildWeb(BENCH_BUILD));

const runFlows = (...options: string[]) =>
  run('npx', ['playwright', 'test', ...options], 'Flows in the browser failed.');

/** `unit` and `flows` run these tests alone, and of them only those that the options name. */
task(async () => {
  const [kind, ...options] = process.argv.slice(2);
  if (kind === 'unit') {
    await drawAll();
    return runUnitTests(...options);
  }
  await ensureChromium();
  await drawAll();
  if (kind === 'flows') {
    await buildBoth();
    return runFlows(...options);
  }

  // None of these keeps all cores busy alone.
  await inParallel(
    run('npx', ['tsc', '--noEmit'], 'The type check failed.'),
    run('npx', ['biome', 'check', '--error-on-warnings', '.'], 'The linter found faults.'),
    buildBoth(),
  );
  await runUnitTests('--silent');
  await runFlows();
});
