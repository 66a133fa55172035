import AsyncStorage from '@react-native-async-storage/async-storage';
import type { MMKV } from 'react-native-mmkv';

/**
 * Earlier releases kept the same items in the clear, the login among them. Android refuses to read one of
 * more than 2 MB, and with it all that are asked for in the same call.
 */
export async function takeOverItems(store: MMKV) {
  const keys = await AsyncStorage.getAllKeys();
  await Promise.allSettled(keys.map((key) => takeOver(key, store)));
}

async function takeOver(key: string, store: MMKV) {
  const item = await AsyncStorage.getItem(key);
  if (item !== null && !store.contains(key)) store.set(key, item);
  await AsyncStorage.removeItem(key);
}
