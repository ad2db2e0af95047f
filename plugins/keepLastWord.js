const { AndroidConfig, withAndroidStyles } = require('expo/config-plugins');

/**
 * React Native makes room for a text by the usual widths of its letters. Since Android 15 the text itself goes by what
 * is drawn, which is wider in Hindi or Arabic, for example: the last word of a button then stood in a second line, which
 * nobody saw. With this, the text goes by the usual widths too.
 */
module.exports = (config) =>
  withAndroidStyles(config, (project) => {
    project.modResults = AndroidConfig.Styles.assignStylesValue(project.modResults, {
      add: true,
      parent: AndroidConfig.Styles.getAppThemeGroup(),
      name: 'android:useBoundsForWidth',
      value: 'false',
      targetApi: '35',
    });
    return project;
  });
