import { buttons } from './groups/buttons';
import { controls } from './groups/controls';
import { dashboard } from './groups/dashboard';
import { headers } from './groups/headers';
import { layouts } from './groups/layouts';
import { leads } from './groups/leads';
import { listings } from './groups/listings';
import { login } from './groups/login';
import { myListings } from './groups/myListings';
import { overlays } from './groups/overlays';
import { pickers } from './groups/pickers';
import { ratings } from './groups/ratings';
import { createStylePieces } from './stylePieces';
import type { ThemeColors } from './themeColors';

export type Theme = ReturnType<typeof createTheme>;

/**
 * What the whole app draws with: colours, text styles, and style groups. The groups of a feature that
 * opens later are `themedStyles` of its own.
 */
export function createTheme(colors: ThemeColors) {
  const pieces = createStylePieces(colors);
  return {
    pieces,
    colors,
    /** By the names of the text types. */
    text: pieces.text,
    ...buttons(pieces),
    ...headers(pieces),
    ...layouts(pieces),
    ...overlays(pieces),
    ...pickers(pieces),
    ...controls(pieces),
    ...dashboard(pieces),
    ...leads(pieces),
    ...listings(pieces),
    ...myListings(pieces),
    ...login(pieces),
    ...ratings(pieces),
  };
}
