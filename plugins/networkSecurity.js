const { mkdir, writeFile } = require('node:fs/promises');
const { join } = require('node:path');
const { withDangerousMod } = require('expo/config-plugins');
const tsx = require('tsx/cjs/api');

const MANIFEST = `<manifest xmlns:android="http://schemas.android.com/apk/res/android">
  <application android:networkSecurityConfig="@xml/network_security_config" />
</manifest>
`;

const HTTPS_ALONE = '<base-config cleartextTrafficPermitted="false" />';

const plainHttpWith = (host) =>
  `<domain-config cleartextTrafficPermitted="true"><domain>${host}</domain></domain-config>`;

function securityConfig() {
  const { localServicesOrigin } = tsx.require('../src/platform/localServices.ts', __filename);
  const { protocol, hostname } = new URL(localServicesOrigin);
  const rules = protocol === 'http:' ? [HTTPS_ALONE, plainHttpWith(hostname)] : [HTTPS_ALONE];
  return `<network-security-config>\n  ${rules.join('\n  ')}\n</network-security-config>\n`;
}

/**
 * Release builds speak https, and plain http only with the host of the local services. Debug builds keep the
 * rules of Expo's template, since they load the app's code from this machine by plain http.
 */
module.exports = (config) =>
  withDangerousMod(config, [
    'android',
    async (project) => {
      const target = join(project.modRequest.platformProjectRoot, 'app/src/release');
      await mkdir(join(target, 'res/xml'), { recursive: true });
      await writeFile(join(target, 'AndroidManifest.xml'), MANIFEST);
      await writeFile(join(target, 'res/xml/network_security_config.xml'), securityConfig());
      return project;
    },
  ]);
