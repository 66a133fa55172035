import type { MMKV } from 'react-native-mmkv';
import { openStore } from './openStore';
import { takeOverItems } from './takeOverItems';

let opened: MMKV | undefined;
let takingOver: Promise<void> | undefined;

async function store() {
  opened ??= openStore('device');
  takingOver ??= takeOverItems(opened).catch(() => {}); // the next launch tries again
  await takingOver;
  return opened;
}

/** The items that the shells keep across launches, each a text. */
export const deviceStorage = {
  async getItem(key: string) {
    return (await store()).getString(key) ?? null;
  },
  async setItem(key: string, value: string) {
    (await store()).set(key, value);
  },
  async removeItem(key: string) {
    (await store()).remove(key);
  },
  async clear() {
    (await store()).clearAll();
  },
};
