import { styleGroups } from '@vd/base/theme/styleGroups';
import { themedStyles } from '@vd/base/theme/themedStyles';

export const useGalleryStyles = themedStyles(({ colors, text, icon, ...box }) =>
  styleGroups({
    albums: {
      container: box.screen,
      content: { ...box.content, gap: 16 },
      tiles: {
        flexDirection: 'row',
        flexWrap: 'wrap',
        justifyContent: 'space-between',
        rowGap: 16,
      },
      tile: { width: '48%' },
      cover: {
        aspectRatio: 1,
        marginBottom: 8,
        borderRadius: 8,
        overflow: 'hidden',
        backgroundColor: colors.backgroundMuted,
      },
      image: { flex: 1 },
    },
    media: {
      container: box.screen,
      sectionTitle: { padding: 16, paddingBottom: 8 },
      row: { flexDirection: 'row' },
      item: { width: '33.333%', aspectRatio: 1, padding: 1 },
      image: { flex: 1 },
      duration: {
        position: 'absolute',
        right: 6,
        bottom: 6,
        paddingHorizontal: 6,
        borderRadius: 4,
        backgroundColor: colors.black50,
      },
      durationTitle: { color: colors.white },
      selectedOverlay: {
        ...box.overlay,
        alignItems: 'flex-end',
        padding: 8,
        backgroundColor: colors.black40,
      },
      selectedIcon: icon(24, colors.white),
      multiselectTitle: text.bodyBold1,
      loader: { padding: 24 },
    },
    message: {
      container: { ...box.screen, ...box.middle, gap: 16, padding: 24 },
      text: { textAlign: 'center' },
    },
    notice: { container: { padding: 16, backgroundColor: colors.infoMuted } },
  }),
);
