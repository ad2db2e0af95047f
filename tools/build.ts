import './settings';

import { Trouble } from './run';
import { APP_BUILD, BENCH_BUILD, buildWeb } from './webBuild';

const BUILDS = { web: APP_BUILD, bench: BENCH_BUILD };

const isBuild = (name: string): name is keyof typeof BUILDS => name in BUILDS;

async function main(names: readonly string[]): Promise<void> {
  for (const name of names) {
    if (!isBuild(name)) throw new Trouble(`Nothing is called "${name}": build web or bench.`);
    const built = await buildWeb(BUILDS[name]);
    console.log(built ? `${name} built` : `${name} is up to date`);
  }
}

main(process.argv.slice(2)).catch((error: unknown) => {
  console.error(error instanceof Trouble ? error.message : error);
  process.exitCode = 1;
});
