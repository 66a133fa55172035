import { styleGroups } from '@vd/base/theme/styleGroups';
import { themedStyles } from '@vd/base/theme/themedStyles';

export const useSummaryStyles = themedStyles(({ colors, text, icon, ...box }) =>
  styleGroups({
    summary: {
      container: box.screen,
      content: { ...box.content, gap: 16 },
      footer: { ...box.footer, ...box.raised },
      button: { flex: 1 },
    },
    overview: {
      container: { ...box.card, gap: 4, padding: 0, overflow: 'hidden' },
      photo: { ...box.middle, height: 180, backgroundColor: colors.placeholderBackground },
      image: { width: '100%', height: 180 },
      noPhotoIcon: icon(48, colors.silverChalice),
      facts: { gap: 4, padding: 16 },
      previewLink: { ...box.row, alignSelf: 'flex-start', gap: 8, minHeight: 44 },
      previewTitle: { color: colors.primary },
      previewIcon: icon(18, colors.primary),
    },
    credits: {
      container: { ...box.card, gap: 4 },
      row: { ...box.spread, gap: 12, minHeight: 44 },
      name: { ...box.row, flexShrink: 1, gap: 12 },
      total: { marginTop: 4, paddingTop: 8, borderTopWidth: 1, borderColor: colors.border },
      warning: { ...text.bodyRegular3, color: colors.negative },
    },
  }),
);
