import { styleGroups } from '@vd/shell/theme/styleGroups';
import { themedStyles } from '@vd/shell/theme/themedStyles';

export const useEditorStyles = themedStyles(({ colors, text, ...box }) =>
  styleGroups({
    tabs: {
      container: { overflow: 'hidden', backgroundColor: colors.background },
      row: { flexDirection: 'row', borderBottomWidth: 1, borderColor: colors.border },
      tab: { flex: 1 },
      button: { ...box.middle, minHeight: 48, paddingHorizontal: 4 },
      title: { color: colors.textThird },
      seenTitle: { color: colors.textPrimary },
      activeTitle: { ...text.bodyBold3, color: colors.primary },
      indicator: { position: 'absolute', bottom: 0, height: 3, backgroundColor: colors.primary },
    },
  }),
);
