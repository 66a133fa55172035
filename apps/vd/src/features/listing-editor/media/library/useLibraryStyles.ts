import { styleGroups } from '@vd/shell/theme/styleGroups';
import { themedStyles } from '@vd/shell/theme/themedStyles';

export const useLibraryStyles = themedStyles(({ colors, icon, ...box }) =>
  styleGroups({
    library: {
      container: box.screen,
      loader: box.centered,
      list: { ...box.content, gap: 12 },
      row: { justifyContent: 'space-between' },
    },
    photo: {
      container: { width: '48%', borderRadius: 8, overflow: 'hidden' },
      image: { width: '100%', aspectRatio: 1 },
      overlay: { ...box.overlay, ...box.middle, backgroundColor: colors.black40 },
      selectedIcon: icon(32, colors.white),
    },
  }),
);
