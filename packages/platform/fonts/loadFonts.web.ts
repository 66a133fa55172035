import { Asset } from 'expo-asset';

/**
 * A browser loads a font when a text asks for it. Until it is there the text shows in another one,
 * or is blocked: the glyphs of an icon font mean nothing elsewhere.
 */
export const loadFonts: typeof import('./loadFonts').loadFonts = async (
  fonts,
  display = 'swap',
) => {
  for (const [name, file] of Object.entries(fonts)) {
    const font = new FontFace(name, `url(${Asset.fromModule(file).uri})`, { display });
    font.loaded.catch(() => {}); // offline it stays like that
    document.fonts.add(font);
  }
};
