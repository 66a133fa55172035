import { styleGroups } from '@vd/shell/theme/styleGroups';
import type { StylePieces } from '@vd/shell/theme/stylePieces';

export const loginStyles = ({ colors, text, ...box }: StylePieces) =>
  styleGroups({
    forgotPassword: {
      container: box.screen,
      contentContainer: { ...box.content, gap: 16 },
      title: text.h2,
      description: text.bodyRegular2,
      input: { ...box.field, ...text.bodyRegular1 },
      errorText: { color: colors.negative },
    },
    customerSupport: {
      container: box.screen,
      contentContainer: { ...box.content, gap: 16 },
      title: text.h2,
      description: text.bodyRegular2,
      contactRow: { ...box.listRow, gap: 12, paddingHorizontal: 0 },
      contactText: { color: colors.primary },
    },
  });
