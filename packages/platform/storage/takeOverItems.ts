import AsyncStorage from '@react-native-async-storage/async-storage';
import type { MMKV } from 'react-native-mmkv';

/** Earlier releases kept the same items in the clear, the login among them. */
export async function takeOverItems(store: MMKV) {
  const keys = await AsyncStorage.getAllKeys();
  if (keys.length === 0) return;
  for (const [key, item] of await AsyncStorage.multiGet(keys)) {
    if (item !== null && !store.contains(key)) store.set(key, item);
  }
  await AsyncStorage.multiRemove(keys);
}
