import type { MMKV } from 'react-native-mmkv';
import { openStore } from './openStore';

let opened: MMKV | undefined;
function store() {
  opened ??= openStore('device');
  return opened;
}

/** The items that the shells keep across launches, each a text. */
export const deviceStorage = {
  async getItem(key: string) {
    return store().getString(key) ?? null;
  },
  async setItem(key: string, value: string) {
    store().set(key, value);
  },
  async removeItem(key: string) {
    store().remove(key);
  },
  async clear() {
    store().clearAll();
  },
};
