import { FontDisplay, loadAsync } from 'expo-font';
import { fonts } from './fonts';

/** A browser shows its texts at once, and in their own font as soon as it is there. */
export const loadFonts: typeof import('./loadFonts').loadFonts = async () => {
  for (const [name, uri] of Object.entries(fonts)) {
    loadAsync({ [name]: { uri, display: FontDisplay.SWAP } }).catch(() => {});
  }
};
