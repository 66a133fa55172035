const mockStored = new Map<string, boolean>();
jest.mock('@platform/storage', () => ({
  defaultStore: () => ({
    set: (key: string, value: boolean) => void mockStored.set(key, value),
    remove: (key: string) => mockStored.delete(key),
  }),
}));
jest.mock('expo', () => ({ reloadAppAsync: async () => {} }));

const mockLink = 'deskora://app/profile';
// A phone goes on naming it until the app is closed.
jest.mock('react-native/Libraries/Linking/Linking', () => ({
  default: { getInitialURL: async () => mockLink, addEventListener: () => {} },
}));

const findStartLink = () => {
  jest.resetModules();
  return require('@platform/links').links.initial();
};

test('an app that starts itself again does not follow the link that opened it again', async () => {
  expect(await findStartLink()).toBe(mockLink);
  await require('.').restartApp();
  expect(await findStartLink()).toBeNull();
  expect(await findStartLink()).toBe(mockLink);
});

test('an app that could not start follows the link when it tries again', async () => {
  jest.resetModules();
  await require('.').restartApp();
  expect(await findStartLink()).toBe(mockLink);
});
