const { withAndroidManifest, withInfoPlist } = require('expo/config-plugins');

/**
 * Makes no phone project that would run updates of anybody. The browser's bundle needs no certificate.
 *
 * @param {import('expo/config').ExpoConfig} config
 * @param {{ isRequired: boolean }} options
 */
const withSignedUpdates = (config, { isRequired }) => {
  const check = (project) => {
    if (isRequired && !project.updates?.codeSigningCertificate) {
      throw new Error('An app for production needs UPDATES_CERTIFICATE.');
    }
    return project;
  };
  return withInfoPlist(withAndroidManifest(config, check), check);
};

module.exports = { withSignedUpdates };
