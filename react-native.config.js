const { readSettings } = require('./settings/readSettings');

const isFirebaseOn = readSettings(process.env).FIREBASE_KEYS !== '';
const leftOut = { platforms: { android: null, ios: null } };

module.exports = {
  // Firebase does not build without its files of keys.
  dependencies: isFirebaseOn
    ? {}
    : Object.fromEntries(
        ['analytics', 'app', 'crashlytics', 'remote-config'].map((part) => [
          `@react-native-firebase/${part}`,
          leftOut,
        ]),
      ),
};
