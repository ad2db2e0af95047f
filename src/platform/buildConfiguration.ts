// biome-ignore lint/plugin/layers: the build's own settings stand beside src.
import { expo } from '../../app.json';

/** The version that the phone shows for the installed app. */
export const versionText: string = expo.version;

/** Counts the builds: Android installs an update only if its number is higher. */
export const buildNumber: number = expo.android.versionCode;

/** The name by which Android and its store know the app. */
export const packageName: string = expo.android.package;
