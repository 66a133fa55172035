import { createStylePieces, type StylePieces } from './stylePieces';
import { useTheme } from './ThemeProvider';
import type { ThemeColors } from './themeColors';

/** Styles that come with the code of their feature, and not with the start as those of the theme. */
export function themedStyles<Styles>(create: (pieces: StylePieces) => Styles) {
  const known = new Map<ThemeColors, Styles>();
  return () => {
    const { colors } = useTheme();
    const styles = known.get(colors) ?? create(createStylePieces(colors));
    known.set(colors, styles);
    return styles;
  };
}
