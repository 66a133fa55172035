import { styleGroups } from '@vd/shell/theme/styleGroups';
import type { StylePieces } from '@vd/shell/theme/stylePieces';

export const apexaAgentStyles = ({ colors, text, icon, ...box }: StylePieces) => {
  const tab = { ...box.content, gap: 16 } as const;

  return styleGroups({
    apexaAgent: {
      container: box.screen,
      header: { ...box.spread, padding: 16 },
      title: text.h2,
      searchContainer: { ...box.field, ...box.row, marginHorizontal: 16 },
      searchInput: { ...text.bodyRegular2, flex: 1 },
      searchIcon: icon(18, colors.textThird),
    },
    apexaAgentTabContent: {
      container: { flex: 1, backgroundColor: colors.backgroundMuted },
      contentContainer: box.content,
      row: { flexDirection: 'row' },
    },
    apexaAgentListHeaderComponent: {
      container: { gap: 4, paddingVertical: 16 },
      title: text.h3,
      description: text.bodyRegular2,
      count: text.sectionLabel,
    },
    apexaAgentCard: {
      container: { ...box.card, padding: 0, overflow: 'hidden' },
      image: { width: '100%', height: 96 },
      contentContainer: { gap: 4, padding: 12 },
      title: text.bodyBold2,
      description: text.bodyRegular3,
      infoRow: { ...box.row, gap: 4 },
      infoIcon: icon(14, colors.textThird),
      strikethrough: { ...text.caption, textDecorationLine: 'line-through' },
      footer: { paddingHorizontal: 12, paddingBottom: 12 },
    },
    apexaAgentNoResults: {
      container: { ...box.centered, gap: 8, padding: 24 },
      title: { ...text.h3, textAlign: 'center' },
      description: { ...text.sectionLabel, textAlign: 'center' },
    },
    apexaAgentGetNotified: {
      container: { ...box.screen, gap: 16, padding: 16 },
      title: text.h3,
      description: text.bodyRegular2,
      footer: box.footer,
    },
    apexaAgentBooking: {
      container: box.screen,
      header: { ...box.spread, padding: 16 },
      title: text.h3,
      footer: box.footer,
      confirmTitle: { color: colors.primary },
      cancelTitle: { color: colors.textThird },
    },
    apexaAgentBookingTabContent: {
      container: tab,
      row: { ...box.spread, gap: 16 },
      label: text.sectionLabel,
      value: text.bodyBold2,
      total: text.h3,
    },
    apexaAgentAccountManager: {
      container: { ...box.sheet, gap: 16 },
      closeIcon: icon(18),
      title: text.h3,
      description: text.bodyRegular2,
      contactRow: { ...box.listRow, gap: 12, paddingHorizontal: 0 },
      contactText: { color: colors.primary },
    },
    apexaAgentManageBookingInsightsTab: {
      container: tab,
      card: { ...box.card, gap: 4 },
      title: text.h3,
      description: text.sectionLabel,
    },
    apexaAgentManageBookingListingPriorityTab: {
      container: tab,
      row: { ...box.row, gap: 12, paddingVertical: 12 },
      image: box.thumbnail,
      title: { ...text.bodyBold2, flexShrink: 1 },
      footer: box.footer,
    },
    apexaAgentManageBookingExtensionTab: {
      container: tab,
      title: text.h3,
      description: text.bodyRegular2,
      row: { ...box.spread, gap: 16 },
      footer: box.footer,
    },
    apexaagentSummaryTab: {
      container: tab,
      row: { ...box.spread, gap: 16 },
      label: text.sectionLabel,
      value: text.bodyBold2,
    },
    apexaAgentProjectInsight: {
      container: { ...box.row, gap: 12, paddingVertical: 8 },
      icon: icon(24, colors.primary),
      title: text.bodyBold1,
      description: text.sectionLabel,
    },
    apexaAgentOnboarding: {
      introContainer: box.screen,
      introContentContainer: { ...box.centered, gap: 24, padding: 24 },
      titleContainer: { gap: 8, alignItems: 'center' },
      introImage: { width: '100%', height: 260 },
      introFooterContainer: { ...box.spread, padding: 16 },
      introLeftButtonText: { color: colors.textThird },
      introRightButtonText: { color: colors.white },
    },
    mrtHeader: {
      container: { ...box.row, gap: 8, paddingVertical: 12 },
      title: text.h5,
      icon: icon(20),
    },
    transitPill: {
      container: { ...box.tag, minWidth: 32, justifyContent: 'center', borderRadius: 10 },
      text: { ...text.tag, color: colors.white },
    },
  });
};
