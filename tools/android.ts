import { readdir, readFile, rm, stat } from 'node:fs/promises';
import appJson from '../app.json';
import { drawAll } from '../art/draw';
import { run, UserError } from './run';
import { task } from './task';
import { EXPO_ENV } from './webBuild';

const MAIN = 'android/app/src/main';

const found = (text: string, pattern: RegExp) =>
  [...text.matchAll(pattern)].map(([, name]) => name);

function same(what: string, actual: readonly unknown[], expected: readonly unknown[]): void {
  const [is, should] = [actual, expected].map((list) => [...list].sort().join(', '));
  if (is !== should)
    throw new UserError(`The Android project's ${what}: ${is}; expected ${should}.`);
}

/** Checks what this app's own settings have put into the native project. */
async function checkProject(): Promise<void> {
  const { name, android } = appJson.expo;

  const manifest = await readFile(`${MAIN}/AndroidManifest.xml`, 'utf8');
  const asked = found(
    manifest,
    /<uses-permission android:name="android\.permission\.(\w+)"(?![^>]*remove)/g,
  );
  same('permissions', asked, android.permissions);

  const activity = `${MAIN}/java/${android.package.replaceAll('.', '/')}/MainActivity.kt`;
  same(
    'registered name',
    found(await readFile(activity, 'utf8'), /getMainComponentName\(\): String = "(\w+)"/g),
    [name],
  );

  const strings = await readFile(`${MAIN}/res/values/strings.xml`, 'utf8');
  same('shown name', found(strings, /name="app_name">([^<]+)</g), [name]);

  const pictures = (folder: string) => readdir(`${folder}/lottie/animation_fight4`);
  same(
    'pictures of a fight',
    await pictures(`${MAIN}/assets`),
    await pictures('src/views/velmo/static'),
  );

  const mapFiles = await readdir(`${MAIN}/assets/map`);
  same('map', mapFiles, ['0', '4', 'Outfit-600.ttf']);

  const icons = await readdir(`${MAIN}/res/mipmap-xxxhdpi`);
  for (const icon of ['ic_launcher', 'ic_launcher_foreground']) {
    if (!icons.some((file) => file.startsWith(`${icon}.`))) {
      throw new UserError(`The Android project lacks the icon ${icon}.`);
    }
  }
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

  await rm('android', { recursive: true, force: true });
  await run(
    'npx',
    ['expo', 'prebuild', '-p', 'android', '--no-install'],
    'The native project failed.',
    {
      env: EXPO_ENV,
      quiet: true,
    },
  );
  await checkProject();
  console.log(`Android: ${(size / 1e6).toFixed(1)} MB of bytecode, native project in android/`);
});
