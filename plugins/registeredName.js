const { withMainActivity } = require('expo/config-plugins');

const EXPO_NAME = 'getMainComponentName(): String = "main"';

/** The app registers under its own name, so the phone must not look for Expo's default, `main`. */
module.exports = (config) =>
  withMainActivity(config, (activity) => {
    const { contents } = activity.modResults;
    if (!contents.includes(EXPO_NAME)) throw new Error('MainActivity has a new form.');
    activity.modResults.contents = contents.replace(
      EXPO_NAME,
      EXPO_NAME.replace('main', config.name),
    );
    return activity;
  });
