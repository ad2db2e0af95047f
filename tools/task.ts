import { UserError } from './run';

/** Runs a tool's main function. After an error the process ends with a failing exit code. */
export function task(main: () => Promise<void>): void {
  main().catch((error: unknown) => {
    console.error(error instanceof UserError ? error.message : error);
    process.exit(1);
  });
}
