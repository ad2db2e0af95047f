const { mkdir, writeFile } = require('node:fs/promises');
const { join } = require('node:path');
const { AndroidConfig, withAndroidManifest, withDangerousMod } = require('expo/config-plugins');

const NAME = 'data_extraction_rules';

/** All places where an app can keep data. */
const PLACES = ['root', 'file', 'database', 'sharedpref', 'external'].concat(
  ['root', 'file', 'database', 'sharedpref'].map((place) => `device_${place}`),
);

function rules() {
  const nothing = PLACES.map((place) => `<exclude domain="${place}" path="." />`).join('\n    ');
  const sections = ['cloud-backup', 'device-transfer'].map(
    (section) => `<${section}>\n    ${nothing}\n  </${section}>`,
  );
  return `<data-extraction-rules>\n  ${sections.join('\n  ')}\n</data-extraction-rules>\n`;
}

/**
 * Keeps the app's data on this phone. Since Android 12, `allowBackup` alone still lets it be copied to the user's
 * next phone, where the app could not open its database: the key to it never leaves the first phone.
 */
module.exports = (config) => {
  const withFile = withDangerousMod(config, [
    'android',
    async (project) => {
      const folder = join(project.modRequest.platformProjectRoot, 'app/src/main/res/xml');
      await mkdir(folder, { recursive: true });
      await writeFile(join(folder, `${NAME}.xml`), rules());
      return project;
    },
  ]);
  return withAndroidManifest(withFile, (project) => {
    const { $: app } = AndroidConfig.Manifest.getMainApplicationOrThrow(project.modResults);
    app['android:dataExtractionRules'] = `@xml/${NAME}`;
    return project;
  });
};
