import { Asset } from 'expo-asset';

/** What a system has for Thai, which our fonts lack: a browser would put light letters among bold ones. */
const boldThai = ['Noto Sans Thai Bold', 'Thonburi-Bold', 'Leelawadee UI Bold']
  .map((name) => `local("${name}")`)
  .join();

/**
 * A browser loads a font when a text asks for it. Until it is there the text shows in another one,
 * or is blocked: the glyphs of an icon font mean nothing elsewhere.
 */
export const loadFonts: typeof import('./loadFonts').loadFonts = async (
  fonts,
  display = 'swap',
) => {
  const add = (name: string, source: string, descriptors?: FontFaceDescriptors) => {
    const font = new FontFace(name, source, { display, ...descriptors });
    font.loaded.catch(() => {}); // offline it stays like that
    document.fonts.add(font);
  };
  for (const [name, file] of Object.entries(fonts)) {
    add(name, `url(${Asset.fromModule(file).uri})`);
    if (name.endsWith('Bold')) add(name, boldThai, { unicodeRange: 'U+E00-E7F' });
  }
};
