import { readdir, readFile } from 'node:fs/promises';
import appJson from '../app.json';
import { mergedPermissions, PERMISSIONS } from './androidPermissions';
import { UserError } from './run';

export const MAIN = 'android/app/src/main';
export const RELEASE = 'android/app/src/release';
const BUILD = 'android/app/build.gradle';

/** What the groups of the pattern find, joined by a slash if there are several. */
export const namesIn = (text: string, pattern: RegExp): string[] =>
  [...text.matchAll(pattern)].map(([, ...parts]) => parts.join('/'));

function same(what: string, actual: readonly unknown[], expected: readonly unknown[]): void {
  const [is, should] = [actual, expected].map((list) => [...list].sort().join(', '));
  if (is !== should)
    throw new UserError(`The Android project's ${what}: ${is}; expected ${should}.`);
}

/** Checks what keeps the app's screen open and upright. */
function checkScreen(manifest: string): void {
  const [changes = ''] = namesIn(manifest, /android:configChanges="([^"]+)"/g);
  for (const change of ['fontScale', 'locale', 'orientation', 'uiMode']) {
    if (!changes.split('|').includes(change)) {
      throw new UserError(`The Android project opens the app anew when this changes: ${change}.`);
    }
  }

  const upright = 'android.window.PROPERTY_COMPAT_ALLOW_RESTRICTED_RESIZABILITY';
  if (!manifest.includes(`<property android:name="${upright}" android:value="true"/>`)) {
    throw new UserError('The Android project lets a tablet turn the app.');
  }
}

/** Checks that nobody gets at the app's data by a copy of it, or by an update that isn't ours. */
function checkSafety(manifest: string, build: string): void {
  if (!manifest.includes('android:dataExtractionRules=')) {
    throw new UserError('The Android project lets another phone have the app’s data.');
  }
  if (build.includes("file('debug.keystore')")) {
    throw new UserError('The Android project signs the app by a key that everybody has.');
  }
}

/** Checks what this app's own settings have put into the native project. */
export async function checkProject(): Promise<void> {
  const { name, android } = appJson.expo;

  const manifest = await readFile(`${MAIN}/AndroidManifest.xml`, 'utf8');
  same('permissions', await mergedPermissions(manifest), PERMISSIONS);
  checkScreen(manifest);
  checkSafety(manifest, await readFile(BUILD, 'utf8'));

  const activity = `${MAIN}/java/${android.package.replaceAll('.', '/')}/MainActivity.kt`;
  same(
    'registered name',
    namesIn(await readFile(activity, 'utf8'), /getMainComponentName\(\): String = "(\w+)"/g),
    [name],
  );

  const styles = await readFile(`${MAIN}/res/values/styles.xml`, 'utf8');
  if (!/<item name="android:useBoundsForWidth"[^>]*>false</.test(styles)) {
    throw new UserError('The Android project hides the last word of some texts.');
  }

  const strings = await readFile(`${MAIN}/res/values/strings.xml`, 'utf8');
  same('shown name', namesIn(strings, /name="app_name">([^<]+)</g), [name]);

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

/** Checks that the installed app may speak plain http with these hosts alone. */
export async function checkPlainHttp(hosts: readonly string[]): Promise<void> {
  const manifest = await readFile(`${RELEASE}/AndroidManifest.xml`, 'utf8');
  const files = namesIn(manifest, /android:networkSecurityConfig="@xml\/(\w+)"/g);
  same('rules for the network', files, ['network_security_config']);

  const rules = await readFile(`${RELEASE}/res/xml/network_security_config.xml`, 'utf8');
  const forAll = namesIn(rules, /<base-config cleartextTrafficPermitted="(\w+)"/g);
  same('permission for plain http', forAll, ['false']);
  same('hosts for plain http', namesIn(rules, /<domain[^>]*>([^<]+)</g), hosts);
}

/** Whether the settings name a key for release builds. */
export const hasOwnKey = async (): Promise<boolean> =>
  (await readFile(BUILD, 'utf8')).includes('signingConfigs.own');
