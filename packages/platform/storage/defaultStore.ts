import { createMMKV, existsMMKV, type MMKV } from 'react-native-mmkv';
import { openStore } from './openStore';

const plainId = 'mmkv.default';
let store: MMKV | undefined;

/** The fast store of the small facts that the whole app shares. */
export function defaultStore() {
  if (!store) {
    store = openStore('deskora');
    if (existsMMKV(plainId)) takeOver(createMMKV({ id: plainId }), store);
  }
  return store;
}

/** Earlier releases kept the same items in the clear. */
function takeOver(plain: MMKV, encrypted: MMKV) {
  if (plain.length === 0) return;
  encrypted.importAllFrom(plain);
  plain.clearAll();
}
