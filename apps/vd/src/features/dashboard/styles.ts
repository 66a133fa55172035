import { styleGroups } from '@vd/shell/theme/styleGroups';
import type { StylePieces } from '@vd/shell/theme/stylePieces';

export const dashboardStyles = ({ colors, text, icon, ...box }: StylePieces) => {
  const widget = { ...box.card, gap: 8, marginBottom: 16 } as const;
  const empty = {
    container: { ...widget, alignItems: 'center' },
    icon: icon(32, colors.silverChalice),
    title: { ...text.h5, textAlign: 'center' },
    description: { ...text.sectionLabel, textAlign: 'center' },
  } as const;

  return styleGroups({
    home: {
      container: box.screen,
      contentContainer: box.content,
      header: { ...box.spread, paddingHorizontal: 16, minHeight: 56 },
      title: text.h2,
      placeholder: { padding: 0, borderColor: colors.background, overflow: 'hidden' },
    },
    cardStyle: {
      container: widget,
      headerContainer: box.spread,
      title: text.h5,
      description: text.bodyRegular2,
      cta: { color: colors.primary },
    },
    subscriptionStyle: {
      container: widget,
      title: text.h5,
      value: text.h1,
      description: text.sectionLabel,
      row: { ...box.spread, paddingVertical: 8 },
      cta: { color: colors.primary },
    },
    subscriptionEmptyStyle: empty,
    listingStyle: {
      container: widget,
      row: { flexDirection: 'row', gap: 8 },
      item: { flex: 1, alignItems: 'center', paddingVertical: 12 },
      count: text.h2,
      label: text.caption,
    },
    listingCountEmptyStyle: empty,
    insightStyle: {
      container: widget,
      headerRow: { flexDirection: 'row', paddingVertical: 8 },
      row: {
        flexDirection: 'row',
        paddingVertical: 12,
        borderTopWidth: 1,
        borderColor: colors.border,
      },
      cell: { flex: 1, gap: 4 },
      headerText: text.caption,
      text: text.bodyRegular3,
      icon: icon(14, colors.textThird),
    },
    insightEmptyStyle: empty,
    announcementEmptyStyle: empty,
    leadManagementEmptyStyle: empty,
    widgetLeadManagement: {
      container: widget,
      item: { ...box.row, gap: 12, paddingVertical: 12 },
      name: text.bodyBold2,
      description: text.bodyRegular3,
      viewAll: { ...box.row, justifyContent: 'center', minHeight: 44 },
      viewAllText: { color: colors.textThird },
    },
    customWidgetOne: {
      container: widget,
      image: box.picture,
      title: text.h5,
      description: text.bodyRegular2,
      cta: { color: colors.primary },
    },
    customWidgetTwo: {
      container: { ...widget, ...box.row, gap: 12 },
      image: box.thumbnail,
      column: { flex: 1, gap: 4 },
      title: text.bodyBold2,
      description: text.bodyRegular3,
      closeIcon: icon(18),
    },
    imageBanner: { container: { marginBottom: 16 }, image: box.picture },
    pendingPayment: {
      container: { ...widget, borderColor: colors.warning, backgroundColor: colors.warningMuted },
      title: text.bodyBold2,
      description: text.bodyRegular3,
      cta: { color: colors.primary },
    },
    purchaseWarning: {
      container: { ...box.row, gap: 8, padding: 12, backgroundColor: colors.warningMuted },
      icon: icon(18, colors.warning),
      text: { ...text.bodyRegular3, flexShrink: 1 },
    },
    waringStyles: {
      container: { ...widget, backgroundColor: colors.warningMuted },
      header: { ...box.row, gap: 8 },
      icon: icon(18, colors.warning),
      title: text.bodyBold2,
      body: { paddingLeft: 26 },
      text: text.bodyRegular3,
      link: { ...text.bodyRegular3, color: colors.primary },
    },
    fintech: { boldText: text.bodyBold2, text: text.bodyRegular2 },
  });
};
