import { styleGroups } from '@vd/base/theme/styleGroups';
import type { StylePieces } from '@vd/base/theme/stylePieces';
import { themedStyles } from '@vd/base/theme/themedStyles';

const notificationStyles = ({ colors, text, icon, ...box }: StylePieces) =>
  styleGroups({
    notificationCenterContent: {
      container: box.screen,
      list: { flexGrow: 1 },
      card: {
        ...box.row,
        alignItems: 'flex-start',
        gap: 8,
        padding: 16,
        borderBottomWidth: 1,
        borderColor: colors.border,
        backgroundColor: colors.background,
      },
      unreadCard: { backgroundColor: colors.backgroundMuted },
      main: { flex: 1, gap: 4 },
      body: { ...box.row, alignItems: 'flex-start', gap: 12 },
      icon: { ...box.middle, width: 48, height: 48 },
      picture: { width: 48, height: 48 },
      unreadDot: { position: 'absolute', top: 4, right: 4 },
      texts: { flex: 1, gap: 4 },
      label: text.sectionLabel,
      alertLabel: { ...text.sectionLabel, color: colors.negative },
      title: text.bodyBold2,
      description: text.bodyRegular2,
      link: {
        alignSelf: 'flex-start',
        justifyContent: 'center',
        minHeight: 40,
        marginLeft: 60,
        marginBottom: -10,
      },
      linkText: { ...text.pressableTitle, textDecorationLine: 'underline' },
      side: { alignItems: 'flex-end', gap: 12 },
      date: text.caption,
      swipePanel: { justifyContent: 'center', width: 100 },
      swipeAction: { alignItems: 'center', gap: 4 },
      swipeText: { ...text.caption, color: colors.white },
      none: { ...box.centered, gap: 16, padding: 32 },
      nonePicture: { transform: [{ scale: 2 }], margin: 16 },
    },
    notificationCenterBottomSheet: {
      container: { ...box.sheet, gap: 12, paddingTop: 0 },
      handleArea: { alignItems: 'center', marginHorizontal: -16, paddingVertical: 8 },
      handle: { width: 40, height: 4, borderRadius: 2, backgroundColor: colors.border },
      title: { ...text.h3, textAlign: 'center' },
      description: text.bodyRegular2,
      page: { flex: 1, gap: 24 },
      picture: { flexDirection: 'row', height: 88, marginVertical: 24, overflow: 'hidden' },
      pictureEntry: {
        ...box.raised,
        ...box.row,
        ...box.overlay,
        gap: 12,
        padding: 16,
      },
      pictureIcon: { width: 40, height: 40, borderRadius: 20, backgroundColor: colors.border },
      pictureTexts: { flex: 1, gap: 8 },
      pictureLine: { height: 8, borderRadius: 4, backgroundColor: colors.border },
    },
    notificationCenterBottomSheetStyle: {
      option: { ...box.listRow, gap: 12, paddingHorizontal: 0 },
      optionText: text.bodyRegular2,
    },
  });

export const useNotificationStyles = themedStyles(notificationStyles);
