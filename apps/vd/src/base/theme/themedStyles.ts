import type { StylePieces } from './stylePieces';
import { useTheme } from './ThemeProvider';

/** Styles that come with the code of their feature, and not with the start as those of the theme. */
export function themedStyles<Styles>(create: (pieces: StylePieces) => Styles) {
  const known = new Map<StylePieces, Styles>();
  return () => {
    const { pieces } = useTheme();
    const styles = known.get(pieces) ?? create(pieces);
    known.set(pieces, styles);
    return styles;
  };
}
