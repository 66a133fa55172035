import { styleGroups } from '@vd/base/theme/styleGroups';
import type { StylePieces } from '@vd/base/theme/stylePieces';
import { themedStyles } from '@vd/base/theme/themedStyles';

const toolsStyles = ({ colors, icon, ...box }: StylePieces) =>
  styleGroups({
    tools: {
      content: { gap: 16, padding: 16, paddingBottom: 32 },
      account: { ...box.row, gap: 12, minHeight: 64 },
      accountText: { flex: 1 },
      arrow: icon(20, colors.textThird),
    },
  });

export const useToolsStyles = themedStyles(toolsStyles);
