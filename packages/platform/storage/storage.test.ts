import type { Configuration, MMKV } from 'react-native-mmkv';

const { createMMKV } = jest.requireActual('react-native-mmkv');

/** What outlives a launch. */
const phone = { keys: new Map<string, string>(), stores: new Map<string, MMKV>() };
interface Place {
  keychainService?: string;
}
/** What the phone's own secure store says once it is broken. */
let fault: object | undefined;
const nameIn = ({ keychainService = '' }: Place, name: string) => {
  if (fault && !keychainService) throw fault;
  return keychainService + name;
};
const mockSecureStore = {
  getItem: (name: string, place: Place) => phone.keys.get(nameIn(place, name)) ?? null,
  setItem: (name: string, key: string, place: Place) =>
    void phone.keys.set(nameIn(place, name), key),
};
const mockMmkv = {
  createMMKV: jest.fn(({ id }: Configuration) => {
    const store = phone.stores.get(id) ?? createMMKV({ id });
    phone.stores.set(id, store);
    return store;
  }),
  existsMMKV: (id: string) => phone.stores.has(id),
  deleteMMKV: (id: string) => phone.stores.delete(id),
};
jest.mock('expo-crypto', () => jest.requireActual('node:crypto'));
jest.mock('expo-secure-store', () => mockSecureStore);
jest.mock('react-native-mmkv', () => mockMmkv);

function launch() {
  jest.resetModules();
  mockMmkv.createMMKV.mockClear();
  const store: MMKV = require('.').defaultStore();
  return { store, key: mockMmkv.createMMKV.mock.calls[0]?.[0].encryptionKey };
}

test('what is stored is encrypted, with one random key for all launches', () => {
  const plain: MMKV = createMMKV();
  const secret = new Uint8Array([1, 2, 3]).buffer; // the stand-in for the library moves nothing else
  plain.set('AUTH_TOKEN', secret);
  phone.stores.set('mmkv.default', plain);

  const first = launch();
  const second = launch();

  expect(first.key).toMatch(/^[0-9a-f]{32}$/);
  expect(second.key).toBe(first.key);
  expect(second.store.getBuffer('AUTH_TOKEN')).toBe(secret);
  expect(plain.length).toBe(0);
});

test('a store that a backup has brought without its key begins anew', () => {
  const { key } = launch();
  phone.keys.clear();

  const restored = launch();

  expect(restored.key).not.toBe(key);
  expect(restored.store.length).toBe(0);
});

test('an Android phone whose secure store is broken starts with an empty one, and keeps that', () => {
  launch().store.set('a', 1);
  fault = Object.assign(new Error(), { code: 'ERR_DECRYPT' });

  const { store, key } = launch();
  expect(store.length).toBe(0);
  store.set('b', 2);

  const next = launch();
  expect(next.key).toBe(key);
  expect(next.store.getNumber('b')).toBe(2);

  fault = undefined; // it works again, and still has the key of the first store
  expect(launch().key).toBe(key);
});

test('an iPhone that was not unlocked yet loses nothing', () => {
  fault = undefined;
  phone.keys.clear();
  launch().store.set('a', 1);
  fault = Object.assign(new Error(), { code: 'ERR_KEY_CHAIN' });
  expect(launch).toThrow();

  fault = undefined;
  expect(launch().store.getNumber('a')).toBe(1);
});

test('the items of an earlier release are taken over once, and no longer lie in the clear', async () => {
  launch();
  const earlier = require('@react-native-async-storage/async-storage');
  await earlier.multiSet([
    ['auth', 'old tokens'],
    ['tips', 'seen'],
    ['references', 'too large'],
  ]);
  const read = earlier.multiGet.getMockImplementation();
  earlier.multiGet.mockImplementation(async (keys: string[]) => {
    if (keys.includes('references')) throw new Error('The row is too big.');
    return read(keys);
  });
  require('./openStore').openStore('device').set('auth', 'newer tokens');
  const { deviceStorage } = require('.');

  const items = await Promise.all(['auth', 'tips'].map(deviceStorage.getItem));
  expect(items).toEqual(['newer tokens', 'seen']);
  expect(await earlier.getAllKeys()).toEqual(['references']);
});
