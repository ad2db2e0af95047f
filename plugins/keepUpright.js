const { AndroidConfig, withAndroidManifest } = require('expo/config-plugins');

const PROPERTY = {
  'android:name': 'android.window.PROPERTY_COMPAT_ALLOW_RESTRICTED_RESIZABILITY',
  'android:value': 'true',
};

/** The app is made for an upright window. Without this, Android 16 also lays it across the screen of a tablet. */
module.exports = (config) =>
  withAndroidManifest(config, (project) => {
    const activity = AndroidConfig.Manifest.getMainActivityOrThrow(project.modResults);
    const others = (activity.property ?? []).filter(
      ({ $ }) => $['android:name'] !== PROPERTY['android:name'],
    );
    activity.property = [...others, { $: PROPERTY }];
    return project;
  });
