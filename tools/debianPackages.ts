import { spawnSync } from 'node:child_process';
import { existsSync } from 'node:fs';
import { run } from './run';

/** Debian and Ubuntu let root install packages. */
export const mayInstall = () => existsSync('/usr/bin/apt-get') && process.getuid?.() === 0;

export const isInstalled = (name: string) => spawnSync('dpkg-query', ['-W', name]).status === 0;

export async function install(packages: readonly string[]): Promise<void> {
  console.log(`Installing ${packages.join(', ')} …`);
  const failure = `Could not install ${packages.join(', ')}.`;
  await run('apt-get', ['update'], failure, { quiet: true });
  await run('apt-get', ['install', '-y', ...packages], failure, { quiet: true });
}
