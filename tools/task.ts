import { Trouble } from './run';

/** Runs a tool's main function; trouble ends it with one sentence and a failing exit. */
export function task(main: () => Promise<void>): void {
  main().catch((error: unknown) => {
    console.error(error instanceof Trouble ? error.message : error);
    process.exit(1);
  });
}
