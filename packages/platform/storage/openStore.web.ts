import { createMMKV } from 'react-native-mmkv';

/** A browser has no secure store; what a page keeps is in the clear. */
export const openStore = (id: string) => createMMKV({ id });
