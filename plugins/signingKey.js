const { existsSync } = require('node:fs');
const { resolve } = require('node:path');
const { withAppBuildGradle } = require('expo/config-plugins');

/** Expo's template signs each app by a key that everybody has, so anybody could make an update of it. */
const TEMPLATE_KEY = / {4}signingConfigs \{\n {8}debug \{[^}]*\}\n {4}\}\n/;
const RELEASE =
  /(release \{\n)\s*\/\/ Caution![^\n]*\n[^\n]*\n(\s*signingConfig signingConfigs\.)debug/;

const quoted = (text) => `'${text.replace(/[\\']/g, '\\$&')}'`;

/** The user's own key, if the settings name one. */
function ownKey(projectRoot) {
  const {
    SIGNING_KEY_FILE: file,
    SIGNING_KEY_ALIAS: alias,
    SIGNING_KEY_PASSWORD: password,
  } = process.env;
  if (!file && !alias && !password) return undefined;
  if (!file || !alias || !password) {
    throw new Error('Signing needs SIGNING_KEY_FILE, SIGNING_KEY_ALIAS and SIGNING_KEY_PASSWORD.');
  }
  const path = resolve(projectRoot, file);
  if (!existsSync(path)) throw new Error(`SIGNING_KEY_FILE names ${path}, which is not there.`);
  return `    signingConfigs {
        own {
            storeFile file(${quoted(path)})
            storePassword ${quoted(password)}
            keyAlias ${quoted(alias)}
            keyPassword ${quoted(password)}
        }
    }
`;
}

/**
 * Signs release builds by the user's own key. Without one they get the test key that Gradle makes for each machine
 * and keeps in the user's folder.
 */
module.exports = (config) =>
  withAppBuildGradle(config, (project) => {
    const { contents } = project.modResults;
    if (!TEMPLATE_KEY.test(contents) || !RELEASE.test(contents)) {
      throw new Error('build.gradle has a new form.');
    }
    const key = ownKey(project.modRequest.projectRoot);
    project.modResults.contents = contents
      .replace(TEMPLATE_KEY, () => key ?? '')
      .replace(RELEASE, `$1$2${key ? 'own' : 'debug'}`);
    return project;
  });
