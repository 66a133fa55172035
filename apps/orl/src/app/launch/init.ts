import { Mulish_700Bold } from '@expo-google-fonts/mulish/700Bold';
import icons from '@orl/kit/icon/OrlentaIcons.ttf';
import { loadFonts } from '@platform/fonts';

/** What the first screen draws with. Without its fonts the app is less pretty, and works. */
export async function init() {
  await Promise.allSettled([
    loadFonts({ 'Mulish-Bold': Mulish_700Bold }),
    loadFonts({ OrlentaIcons: icons }, 'block'),
  ]);
}
