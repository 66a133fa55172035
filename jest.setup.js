// Phone modules that have no part in a test process; each library's own stand-in where it has one.
jest.mock('react-native-nitro-modules', () => ({ NitroModules: {} })); // the key-value store then works in memory
jest.mock('@react-native-community/netinfo', () =>
  require('@react-native-community/netinfo/jest/netinfo-mock.js'),
);
jest.mock('react-native-keyboard-controller', () =>
  require('react-native-keyboard-controller/jest'),
);
jest.mock(
  'react-native-safe-area-context',
  () => require('react-native-safe-area-context/jest/mock').default,
);

// No window of a test process tells when it has come or gone.
jest.mock('./packages/platform/modal/Modal', () => require('react-native'));
jest.mock('./packages/platform/modal/windowsAtRest', () => ({ windowsAtRest: async () => {} }));

// Settings come with a build; a test has those of the sandbox.
jest.mock('./packages/platform/settings/buildSettings', () => ({
  buildSettings: require('./settings/readSettings').readSettings({}),
}));

// The one patience of all tests. Only a failure lasts that long, and no busy machine makes one; so no test has its own.
jest.mock('@testing-library/react-native', () => {
  const library = jest.requireActual('@testing-library/react-native');
  library.configure({ asyncUtilTimeout: 30_000 });
  return library;
});

// As the app begins.
require('./start/effectEvents');
