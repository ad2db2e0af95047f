/**
 * Adds the update service to app.json, if the settings name one. Phones install only updates that are
 * signed with the key of the certificate in their build, so the two settings come together.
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

module.exports = ({ config }) => ({
  ...config,
  runtimeVersion: config.version,
  updates: url ? service : { enabled: false },
});
