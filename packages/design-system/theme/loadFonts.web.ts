import { Asset } from 'expo-asset';
import { fonts } from './fonts';

/** A browser loads a font when a text asks for it, and shows the text before the font is there. */
export const loadFonts: typeof import('./loadFonts').loadFonts = async () => {
  for (const [name, font] of Object.entries(fonts)) {
    const source = `url(${Asset.fromModule(font).uri})`;
    document.fonts.add(new FontFace(name, source, { display: 'swap' }));
  }
};
