import { spawnSync } from 'node:child_process';
import { readdir, readFile } from 'node:fs/promises';
import { join } from 'node:path';
import { BUNDLE_RESOURCES } from './androidBundle';
import { MAIN, namesIn, RELEASE } from './androidCheck';
import { install, mayInstall } from './debianPackages';
import { run, UserError } from './run';

const FOLDERS = [`${MAIN}/res`, `${RELEASE}/res`, BUNDLE_RESOURCES];

/**
 * Checks that no two pictures of the app have one name on the phone, where capitals, hyphens and the ending don't
 * count. The list is made for a tool that removes unused resources, and names each picture.
 */
async function checkPictures(): Promise<void> {
  const names = namesIn(await readFile(`${BUNDLE_RESOURCES}/raw/keep.xml`, 'utf8'), /@(\w+\/\w+)/g);
  const doubled = names.find((name, index) => names.indexOf(name) !== index);
  if (doubled) throw new UserError(`Two pictures have one name in the Android app: ${doubled}.`);
}

/** Checks that each resource is there which the project's own files name. */
async function checkReferences(): Promise<void> {
  const resources = await Promise.all(
    [`${MAIN}/res`, `${RELEASE}/res`].map(async (folder) =>
      (await readdir(folder, { recursive: true })).map((name) => join(folder, name)),
    ),
  );
  const files = resources.flat();
  const texts = await Promise.all(
    [`${MAIN}/AndroidManifest.xml`, `${RELEASE}/AndroidManifest.xml`, ...files]
      .filter((name) => name.endsWith('.xml'))
      .map((name) => readFile(name, 'utf8')),
  );
  const known = new Set([
    ...files.flatMap((name) => namesIn(name, /(\w+)[\w-]*\/(\w+)\.\w+$/g)),
    ...texts.flatMap((text) => namesIn(text, /<(\w+) name="([\w.]+)"/g)),
  ]);
  const named = texts.flatMap((text) => namesIn(text, /[">]@(\w+)\/([\w.]+)/g));
  // Names with `abc_` are those of Android's own library for older phones.
  const missing = named.find((name) => !known.has(name) && !name.includes('/abc_'));
  if (missing) throw new UserError(`The Android project lacks the resource ${missing}.`);
}

const hasCompiler = () => spawnSync('aapt2', ['version']).status === 0;

/** Compiles all resources with Android's own tool, as Gradle does. Returns whether that tool is there. */
async function compile(): Promise<boolean> {
  if (!hasCompiler() && mayInstall()) await install(['aapt']);
  if (!hasCompiler()) return false;
  for (const folder of FOLDERS) {
    await run(
      'aapt2',
      ['compile', '--dir', folder, '-o', 'build/android/resources.zip'],
      `Android can’t use the resources in ${folder}.`,
      { quiet: true },
    );
  }
  return true;
}

export async function checkResources(): Promise<void> {
  await checkPictures();
  await checkReferences();
  if (await compile()) return;
  console.log(
    'Not checked: whether Android can use the resources. That needs aapt2, from the package aapt.',
  );
}
