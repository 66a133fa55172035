import { dashboardStyles } from '@vd/features/dashboard/styles';
import { leadStyles } from '@vd/features/leads/styles';
import { listingStyles } from '@vd/features/listings/styles';
import { loginStyles } from '@vd/features/login/styles';
import { ratingStyles } from '@vd/features/ratings/styles';
import { kitStyles } from '@vd/kit/styles';
import { buttons } from './groups/buttons';
import { headers } from './groups/headers';
import { layouts } from './groups/layouts';
import { overlays } from './groups/overlays';
import { pickers } from './groups/pickers';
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
    ...kitStyles(pieces),
    ...dashboardStyles(pieces),
    ...leadStyles(pieces),
    ...listingStyles(pieces),
    ...loginStyles(pieces),
    ...ratingStyles(pieces),
  };
}
