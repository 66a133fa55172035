import { loadAsync } from 'expo-font';

/**
 * Loads font files by the names that styles use. To be awaited before the first text: a phone does
 * not draw one again when its font arrives.
 */
export const loadFonts = (fonts: Record<string, number>, _display?: 'swap' | 'block') =>
  loadAsync(fonts);
