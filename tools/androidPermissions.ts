import { existsSync } from 'node:fs';
import { readFile } from 'node:fs/promises';

/** All that the installed app may do. */
export const PERMISSIONS = [
  'android.permission.CAMERA',
  'android.permission.INTERNET',
  // The map's engine looks whether there is a network.
  'android.permission.ACCESS_NETWORK_STATE',
  // For push messages, which also come while the phone sleeps.
  'android.permission.POST_NOTIFICATIONS',
  'android.permission.WAKE_LOCK',
  'com.google.android.c2dm.permission.RECEIVE',
  // Every app has one of this name. It keeps other apps from sending what is meant to come from this one alone.
  'app.velmora.DYNAMIC_RECEIVER_NOT_EXPORTED_PERMISSION',
];

/** What libraries ask for, for things that this app doesn't do. */
export const BLOCKED_PERMISSIONS = [
  // Expo's template.
  'android.permission.SYSTEM_ALERT_WINDOW',
  'android.permission.VIBRATE',
  // Files outside of the app's own folder.
  'android.permission.READ_EXTERNAL_STORAGE',
  'android.permission.WRITE_EXTERNAL_STORAGE',
  // Showing on the map where the user is.
  'android.permission.ACCESS_COARSE_LOCATION',
  'android.permission.ACCESS_FINE_LOCATION',
  'android.permission.ACCESS_WIFI_STATE',
  // Notifications that the app itself schedules: they are set up again when the phone starts.
  'android.permission.RECEIVE_BOOT_COMPLETED',
  // Stored values that open by fingerprint.
  'android.permission.USE_BIOMETRIC',
  'android.permission.USE_FINGERPRINT',
  // Which link led to the installation.
  'com.google.android.finsky.permission.BIND_GET_INSTALL_REFERRER_SERVICE',
  // Numbers on the app's icon, for each maker of phones another.
  'android.permission.READ_APP_BADGE',
  'com.anddoes.launcher.permission.UPDATE_COUNT',
  'com.htc.launcher.permission.READ_SETTINGS',
  'com.htc.launcher.permission.UPDATE_SHORTCUT',
  'com.huawei.android.launcher.permission.CHANGE_BADGE',
  'com.huawei.android.launcher.permission.READ_SETTINGS',
  'com.huawei.android.launcher.permission.WRITE_SETTINGS',
  'com.majeur.launcher.permission.UPDATE_BADGE',
  'com.oppo.launcher.permission.READ_SETTINGS',
  'com.oppo.launcher.permission.WRITE_SETTINGS',
  'com.sec.android.provider.badge.permission.READ',
  'com.sec.android.provider.badge.permission.WRITE',
  'com.sonyericsson.home.permission.BROADCAST_BADGE',
  'com.sonymobile.home.permission.PROVIDER_INSERT_BADGE',
  'com.vivo.notification.permission.BADGE_ICON',
  'me.everything.badger.permission.BADGE_COUNT_READ',
  'me.everything.badger.permission.BADGE_COUNT_WRITE',
];

const permissionsIn = (manifest: string) =>
  [...manifest.matchAll(/<uses-permission[^>]*android:name="([^"]+)"[^>]*>/g)].map(
    ([element, name = '']) => ({ name, isBlocked: element.includes('tools:node="remove"') }),
  );

async function libraryManifests(): Promise<string[]> {
  const { packages }: { packages: object } = JSON.parse(
    await readFile('package-lock.json', 'utf8'),
  );
  const files = Object.keys(packages).map((path) => `${path}/android/src/main/AndroidManifest.xml`);
  return Promise.all(files.filter(existsSync).map((file) => readFile(file, 'utf8')));
}

/**
 * The permissions that are left when Gradle merges the app's manifest with those of the installed libraries.
 * Those of the libraries that Gradle downloads can't be read here: only the lists above know them.
 */
export async function mergedPermissions(manifest: string): Promise<string[]> {
  const own = permissionsIn(manifest);
  const blocked = new Set(own.filter(({ isBlocked }) => isBlocked).map(({ name }) => name));
  const requested = [own, ...(await libraryManifests()).map(permissionsIn)].flat();
  return [...new Set(requested.map(({ name }) => name))].filter((name) => !blocked.has(name));
}
