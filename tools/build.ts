import './settings';

import { UserError } from './run';
import { task } from './task';
import { APP_BUILD, BENCH_BUILD, buildWeb } from './webBuild';

const BUILDS = { web: APP_BUILD, bench: BENCH_BUILD };

const isBuild = (name: string): name is keyof typeof BUILDS => name in BUILDS;

task(async () => {
  for (const name of process.argv.slice(2)) {
    if (!isBuild(name)) throw new UserError(`Nothing is called "${name}": build web or bench.`);
    const built = await buildWeb(BUILDS[name]);
    console.log(built ? `${name} built` : `${name} is up to date`);
  }
});
