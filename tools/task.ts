import { UserError } from './run';

/** Errors of the file system are about the user's machine, not about our code. */
const isFileError = (error: unknown): error is NodeJS.ErrnoException & { path: string } =>
  error instanceof Error && 'code' in error && 'path' in error;

function messageOf(error: unknown): unknown {
  if (error instanceof UserError) return error.message;
  if (isFileError(error)) return `Please check "${error.path}" and start again: ${error.message}`;
  return error;
}

/** Runs a tool's main function. After an error the process ends with a failing exit code. */
export function task(main: () => Promise<unknown>): void {
  main().catch((error: unknown) => {
    console.error(messageOf(error));
    process.exit(1);
  });
}
