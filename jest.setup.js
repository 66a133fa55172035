// Phone modules that have no part in a test process; each library's own stand-in where it has one.
jest.mock('react-native-nitro-modules', () => ({ NitroModules: {} })); // the key-value store then works in memory
jest.mock('@react-native-async-storage/async-storage', () =>
  require('@react-native-async-storage/async-storage/jest/async-storage-mock'),
);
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

// A text with a place that nobody fills would reach agents as "Reply to {name}".
const mockUnfilled = (place, text) => {
  throw new Error(`Nobody fills ${place} in "${text}".`);
};
jest.mock('./apps/vd/src/base/locale/createFormatMessage', () => {
  const actual = jest.requireActual('./apps/vd/src/base/locale/createFormatMessage');
  return {
    createFormatMessage: (texts) => {
      const formatMessage = actual.createFormatMessage(texts);
      return (message, values) => {
        const text = formatMessage(message, values);
        const [place] = /\{\w+\}/.exec(text) ?? [];
        return place ? mockUnfilled(place, text) : text;
      };
    },
  };
});
jest.mock('./apps/orl/src/base/texts/t', () => {
  const actual = jest.requireActual('./apps/orl/src/base/texts/t');
  const get = (values, name) => values[name] ?? mockUnfilled(name, 'a text');
  return { ...actual, t: (key, values = {}) => actual.t(key, new Proxy(values, { get })) };
});
jest.mock('i18next', () => {
  const actual = jest.requireActual('i18next');
  const missingInterpolationHandler = (text, [place]) => mockUnfilled(place, text);
  return {
    ...actual,
    createInstance: () => actual.createInstance({ missingInterpolationHandler }),
  };
});
