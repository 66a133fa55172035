import { styleGroups } from '@vd/base/theme/styleGroups';
import { themedStyles } from '@vd/base/theme/themedStyles';

export const useStepStyles = themedStyles(({ colors, icon, ...box }) =>
  styleGroups({
    step: { container: box.screen, content: { flexGrow: 1 } },
    footer: { container: { ...box.content, gap: 16 } },
    note: {
      container: { gap: 4, padding: 12, borderRadius: 8, backgroundColor: colors.infoMuted },
      header: { ...box.row, gap: 8 },
      icon: icon(18, colors.textPrimary),
    },
    tips: {
      container: { ...box.card, gap: 8 },
      belowField: { marginTop: -8, marginBottom: 24 },
      link: { ...box.row, gap: 8, minHeight: 44 },
      linkTitle: { flexShrink: 1, color: colors.primary },
      linkIcon: icon(18, colors.primary),
    },
  }),
);
