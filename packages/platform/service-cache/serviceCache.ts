import { openStore } from '@platform/storage/openStore';
import type { MMKV } from 'react-native-mmkv';

let store: MMKV | undefined;

/** What the clients of outside services keep between launches: ids, queues, cached answers. */
export function serviceCache() {
  store ??= openStore('services');
  return store;
}
