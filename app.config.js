const tsx = require('tsx/cjs/api');

const { colors } = tsx.require('./src/config/theme.ts', __filename);
const { PERMISSIONS, BLOCKED_PERMISSIONS } = tsx.require(
  './tools/androidPermissions.ts',
  __filename,
);

/** app.json names its colours as the theme does. Expo needs their values. */
const withColors = (config) =>
  JSON.parse(JSON.stringify(config), (key, value) => {
    if (!/color$/i.test(key)) return value;
    if (!colors[value]) throw new Error(`The theme has no colour ${value}, which app.json names.`);
    return colors[value];
  });

/**
 * The update service, if the settings name one. Phones install only updates that are signed with the key of the
 * certificate in their build, so the two settings come together.
 */
const { UPDATES_URL: url, UPDATES_CERTIFICATE: codeSigningCertificate } = process.env;

if (Boolean(url) !== Boolean(codeSigningCertificate)) {
  throw new Error('Updates need both settings, UPDATES_URL and UPDATES_CERTIFICATE.');
}

const service = {
  url,
  codeSigningCertificate,
  codeSigningMetadata: { keyid: 'main', alg: 'rsa-v1_5-sha256' },
  checkAutomatically: 'NEVER',
};

module.exports = ({ config }) => {
  const { android, ...others } = withColors(config);
  return {
    ...others,
    android: {
      ...android,
      permissions: PERMISSIONS,
      blockedPermissions: BLOCKED_PERMISSIONS,
      googleServicesFile: process.env.EXPO_PUBLIC_GOOGLE_SERVICES_FILE,
    },
    runtimeVersion: config.version,
    updates: url ? service : { enabled: false },
  };
};
