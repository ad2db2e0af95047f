const { AndroidConfig, withAndroidManifest } = require('expo/config-plugins');

/**
 * Changes of the phone's settings that Expo's template leaves out, and the app can follow while it runs. The display
 * size, `density`, isn't among them: React Native would go on drawing the texts that show in their old size.
 */
const CHANGES = ['fontScale', 'locale', 'layoutDirection', 'navigation'];

/**
 * When a user makes the phone's text larger, for example, Android would close the app's screen and open it anew:
 * a half-finished form would be lost, and the photos for an identity verification too.
 */
module.exports = (config) =>
  withAndroidManifest(config, (project) => {
    const { $: activity } = AndroidConfig.Manifest.getMainActivityOrThrow(project.modResults);
    const known = activity['android:configChanges']?.split('|') ?? [];
    activity['android:configChanges'] = [...new Set([...known, ...CHANGES])].join('|');
    return project;
  });
