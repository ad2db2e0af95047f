import { rm } from 'node:fs/promises';
import { drawAll } from '../art/draw';
import { bundleForAndroid } from './androidBundle';
import { checkPlainHttp, checkProject, hasOwnKey } from './androidCheck';
import { checkResources } from './androidResources';
import { run } from './run';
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
  const size = await bundleForAndroid();

  await makeProject({ EXPO_PUBLIC_SERVICES_ORIGIN: 'https://services.example' });
  await checkPlainHttp([]);
  await makeProject({ EXPO_PUBLIC_SERVICES_ORIGIN: 'http://192.168.1.20:8080' });
  await checkPlainHttp(['192.168.1.20']);

  // The one that stays, with the user's own settings.
  await makeProject();
  await checkProject();
  await checkResources();
  console.log(`Android: ${(size / 1e6).toFixed(1)} MB of bytecode, native project in android/`);
  if (await hasOwnKey()) return;
  console.log('It signs the app by a test key of this machine: for your own phone, not for users.');
});
