import { styleGroups } from '@vd/shell/theme/styleGroups';
import type { StylePieces } from '@vd/shell/theme/stylePieces';

export const notificationStyles = ({ colors, text, icon, ...box }: StylePieces) =>
  styleGroups({
    notificationCenterContent: {
      container: box.screen,
      card: { ...box.row, alignItems: 'flex-start', gap: 12, padding: 16 },
      unreadCard: { backgroundColor: colors.infoMuted },
      image: box.thumbnail,
      title: text.bodyBold2,
      description: text.bodyRegular2,
      date: text.caption,
      unreadDot: { width: 8, height: 8, borderRadius: 4, backgroundColor: colors.primary },
    },
    notificationCenterBottomSheet: {
      container: { ...box.sheet, gap: 12 },
      image: box.picture,
      title: text.h3,
      description: text.bodyRegular2,
    },
    notificationCenterBottomSheetStyle: {
      header: { ...box.spread, minHeight: 48 },
      closeIcon: icon(18),
      option: { ...box.listRow, gap: 12, paddingHorizontal: 0 },
      optionText: text.bodyRegular2,
    },
  });
