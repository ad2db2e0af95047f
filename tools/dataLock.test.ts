import { spawnSync } from 'node:child_process';
import { existsSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { lockDataFile, lockSocketOf } from './dataLock';

test('only one process can use the data file, and after a killed one the next can', async () => {
  const file = join(tmpdir(), `data-of-test-${process.pid}.json`);
  const socket = lockSocketOf(file);
  const killed = `require('net').createServer().listen('${socket}', () => process.kill(process.pid, 'SIGKILL'))`;
  expect(spawnSync(process.execPath, ['--eval', killed]).signal).toBe('SIGKILL');
  expect(existsSync(socket)).toBe(true);

  await lockDataFile(file);
  await expect(lockDataFile(file)).rejects.toThrow('already runs');
});
