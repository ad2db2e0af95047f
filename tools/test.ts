import './settings';

import { drawAll } from '../art/draw';
import { ensureChromium } from './chromium';
import { passMidnight } from './midnight';
import { run } from './run';
import { task } from './task';
import { APP_BUILD, BENCH_BUILD, buildWeb } from './webBuild';

const runUnitTests = (...options: string[]) =>
  run('npx', ['jest', ...options], 'Unit tests failed.');

/** The flows run on a build, so what has changed is built first. */
async function runFlows(...options: string[]): Promise<void> {
  await buildWeb(APP_BUILD);
  await buildWeb(BENCH_BUILD);
  await run('npx', ['playwright', 'test', ...options], 'Flows in the browser failed.');
}

/** `unit` and `flows` run these tests alone, and of them only those that the options name. */
task(async () => {
  const [kind, ...options] = process.argv.slice(2);
  if (kind === 'unit') {
    await drawAll();
    return runUnitTests(...options);
  }
  await passMidnight();
  await ensureChromium();
  await drawAll();
  if (kind === 'flows') return runFlows(...options);

  await run('npx', ['tsc', '--noEmit'], 'The type check failed.');
  await run('npx', ['biome', 'check', '--error-on-warnings', '.'], 'The linter found faults.');
  await runUnitTests('--silent');
  await runFlows();
});
