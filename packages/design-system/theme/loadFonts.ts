import { loadAsync } from 'expo-font';
import { fonts } from './fonts';

/** To be awaited before the first text: a phone does not draw one again when its font arrives. */
export const loadFonts = () => loadAsync(fonts);
