import { readdir, rm, stat } from 'node:fs/promises';
import { drawAll } from '../art/draw';
import { checkPlainHttp, checkProject } from './androidCheck';
import { run, UserError } from './run';
import { task } from './task';
import { EXPO_ENV } from './webBuild';

/** Makes the native project anew. `settings` count before those of `.env`. */
async function makeProject(settings: Record<string, string> = {}): Promise<void> {
  await rm('android', { recursive: true, force: true });
  await run(
    'npx',
    ['expo', 'prebuild', '-p', 'android', '--no-install'],
    'The native project failed.',
    { env: { ...EXPO_ENV, ...settings }, quiet: true },
  );
}

task(async () => {
  await drawAll();
  await run(
    'npx',
    ['expo', 'export', '-p', 'android', '--output-dir', 'build/android'],
    'The Android bundle failed.',
    {
      env: EXPO_ENV,
      quiet: true,
    },
  );
  const scripts = 'build/android/_expo/static/js/android';
  const [bundle] = await readdir(scripts);
  if (!bundle?.endsWith('.hbc')) throw new UserError('The Android build made no bytecode.');
  const { size } = await stat(`${scripts}/${bundle}`);

  await makeProject({ EXPO_PUBLIC_SERVICES_ORIGIN: 'https://services.example' });
  await checkPlainHttp([]);
  await makeProject({ EXPO_PUBLIC_SERVICES_ORIGIN: 'http://192.168.1.20:8080' });
  await checkPlainHttp(['192.168.1.20']);

  // The one that stays, with the user's own settings.
  await makeProject();
  await checkProject();
  console.log(`Android: ${(size / 1e6).toFixed(1)} MB of bytecode, native project in android/`);
});
