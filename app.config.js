/**
 * What app.json says, and the service for updates if there is one. A phone runs an update only
 * when it is signed with the key of the certificate in its build, so each asks for the other.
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
