import { styleGroups } from '@vd/base/theme/styleGroups';
import { themedStyles } from '@vd/base/theme/themedStyles';

export const useFormStyles = themedStyles(({ colors, text, icon, ...box }) =>
  styleGroups({
    form: {
      loader: { ...box.centered, minHeight: 240 },
      content: { ...box.content, gap: 4 },
      footer: box.footer,
      footerButton: { flex: 1 },
    },
    field: {
      bottomSpace: { marginBottom: 24 },
      smallBottomSpace: { marginBottom: 14 },
      chevron: icon(20, colors.textThird),
      /** Of a text that is written elsewhere, and may be longer than its field. */
      shown: { overflow: 'hidden' },
      /** The fonts of the app lack some signs. */
      systemFont: { fontFamily: 'System' },
      adornment: { ...text.bodyRegular2, color: colors.textThird, marginHorizontal: 12 },
      checkRow: { ...box.row, gap: 12, minHeight: 48 },
      checkTitle: { flexShrink: 1 },
      toggleRow: { ...box.spread, gap: 12, minHeight: 48 },
    },
    multiline: {
      input: { minHeight: 56, maxHeight: 120 },
      largeInput: { minHeight: 120, maxHeight: 280 },
    },
    sideBySide: {
      row: { flexDirection: 'row', alignItems: 'flex-start' },
      slot: { flex: 1 },
      // In a browser an input is never narrower than its own idea of it.
      input: { minWidth: 0 },
      separator: { minHeight: 48, marginHorizontal: 8, lineHeight: 48 },
      gap: { width: 12 },
    },
    listingType: {
      hint: { marginBottom: 8, color: colors.textThird },
      description: { marginBottom: 24 },
      bold: { fontFamily: text.bodyBold2.fontFamily },
    },
    viewMore: {
      link: { minHeight: 44, justifyContent: 'center' },
      title: { color: colors.primary },
    },
    searchHint: {
      text: { padding: 12, backgroundColor: colors.backgroundMuted },
      action: { color: colors.primary },
    },
  }),
);
