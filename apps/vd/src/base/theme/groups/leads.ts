import { styleGroups } from '../styleGroups';
import type { StylePieces } from '../stylePieces';

export const leads = ({ colors, text, icon, ...box }: StylePieces) =>
  styleGroups({
    leadDetailsStyle: {
      errorContainer: { ...box.centered, padding: 24 },
      card: { ...box.card, flexDirection: 'row', gap: 12, padding: 12 },
      inactive: { position: 'absolute', left: 16, top: 16 },
    },
    leadsDetailsInfoStyle: {
      root: box.screen,
      content: box.content,
      divider: { ...box.line, marginVertical: 16 },
      ctaContainer: { ...box.row, gap: 8, minHeight: 48 },
      ctaIcon: icon(16, colors.primary),
    },
    leadsSearch: {
      container: box.screen,
      header: { gap: 12, paddingHorizontal: 16, paddingVertical: 8 },
      list: { flex: 1 },
      placeholder: { paddingHorizontal: 16, backgroundColor: colors.background },
    },
    leadsSearchMessage: {
      container: { ...box.centered, gap: 8, padding: 24 },
      text: { textAlign: 'center' },
    },
    leadsSearchFooter: { container: { ...box.middle, padding: 16 } },
    leadsSearchNoResults: { content: { ...box.centered, padding: 24 } },
  });
