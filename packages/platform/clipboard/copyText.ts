import { setStringAsync } from 'expo-clipboard';

/** Puts a text on the clipboard; false when the device refuses. */
export const copyText = (text: string) => setStringAsync(text).catch(() => false);
