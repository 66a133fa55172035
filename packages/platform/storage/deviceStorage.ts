import type { MMKV } from 'react-native-mmkv';
import { openStore } from './openStore';
import { takeOverItems } from './takeOverItems';

let opened: MMKV | undefined;
let takingOver: Promise<void> | undefined;
let isTakenOver = false;

/** At once, but for the first items of a launch: what is stored is there for whoever asks next. */
async function use<Result>(act: (store: MMKV) => Result) {
  opened ??= openStore('device');
  if (!isTakenOver) {
    takingOver ??= takeOverItems(opened).catch(() => {}); // the next launch tries again
    await takingOver;
    isTakenOver = true;
  }
  return act(opened);
}

/** The items that the shells keep across launches, each a text. */
export const deviceStorage = {
  getItem: (key: string) => use((store) => store.getString(key) ?? null),
  setItem: (key: string, value: string) => use((store) => store.set(key, value)),
  async removeItem(key: string) {
    await use((store) => store.remove(key));
  },
  clear: () => use((store) => store.clearAll()),
};
