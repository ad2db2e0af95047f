import { spawn } from 'node:child_process';

/** An error that the user reads as one sentence, without a stack trace. */
export class UserError extends Error {}

interface RunOptions {
  env?: Record<string, string>;
  /** Shows what the program prints only if it fails. */
  quiet?: boolean;
}

/** Runs a program, and fails with the sentence `failure` if the program does. */
export function run(
  command: string,
  args: readonly string[],
  failure: string,
  { env, quiet = false }: RunOptions = {},
): Promise<void> {
  return new Promise((resolve, reject) => {
    const child = spawn(command, args, {
      env: { ...process.env, ...env },
      stdio: quiet ? ['ignore', 'pipe', 'pipe'] : 'inherit',
      // On Windows, npx is a script, which only the shell can run.
      shell: process.platform === 'win32' && command === 'npx',
    });
    let output = '';
    const keep = (chunk: Buffer) => {
      output += chunk.toString();
    };
    child.stdout?.on('data', keep);
    child.stderr?.on('data', keep);
    child.on('error', (error) => reject(new UserError(`${failure} (${error.message})`)));
    child.on('close', (code) => {
      if (code === 0) return resolve();
      reject(new UserError(output ? `${output.trimEnd()}\n\n${failure}` : failure));
    });
  });
}
