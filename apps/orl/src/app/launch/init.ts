import { Mulish_700Bold } from '@expo-google-fonts/mulish/700Bold';
import * as features from '@orl/app/features';
import type { Feature } from '@orl/base/navigation/Feature';
import { installTexts } from '@orl/base/texts/t';
import icons from '@orl/kit/icon/OrlentaIcons.ttf';
import { loadFonts } from '@platform/fonts';

/** What the first screen is drawn with. Without its fonts the app is less pretty, and works. */
export async function init() {
  installTexts(Object.values<Feature>(features).map(({ texts }) => texts));
  await Promise.allSettled([
    loadFonts({ 'Mulish-Bold': Mulish_700Bold }),
    loadFonts({ OrlentaIcons: icons }, 'block'),
  ]);
}
