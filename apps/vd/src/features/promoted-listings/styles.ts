import { styleGroups } from '@vd/shell/theme/styleGroups';
import type { StylePieces } from '@vd/shell/theme/stylePieces';

export const promotedListingStyles = ({ colors, text, icon, ...box }: StylePieces) =>
  styleGroups({
    campaignSummaryStyle: {
      container: box.screen,
      contentContainer: { ...box.content, gap: 16 },
      title: text.h3,
      description: text.bodyRegular2,
      footer: box.footer,
    },
    campaignSummaryItemStyle: {
      container: { ...box.spread, gap: 16, paddingVertical: 12 },
      title: text.sectionLabel,
      value: { ...text.bodyBold2, flexShrink: 1 },
      editIcon: icon(16, colors.primary),
    },
    promotedListingEditSummaryStyles: {
      container: { ...box.card, gap: 8 },
      row: { ...box.spread, gap: 16 },
      label: text.sectionLabel,
      value: text.bodyBold2,
      total: text.h3,
    },
    promotedListingPostListingCreation: {
      container: box.screen,
      contentContainer: { ...box.content, gap: 16 },
      image: box.picture,
      title: text.h2,
      description: text.bodyRegular2,
      tableRow: { flexDirection: 'row', gap: 8, paddingVertical: 12 },
      tableCell: { flex: 1 },
      footer: box.footer,
    },
    promotedListingActionBannerStyle: {
      container: { ...box.card, ...box.row, gap: 12 },
      icon: icon(24, colors.primary),
      title: text.bodyBold2,
      description: { ...text.bodyRegular3, flexShrink: 1 },
    },
    promoteMarketingBanner: {
      container: { ...box.card, gap: 8, backgroundColor: colors.infoMuted },
      title: text.h5,
      description: text.bodyRegular2,
      cta: { color: colors.primary },
    },
    promoteMarketingMessage: {
      container: box.screen,
      contentContainer: { ...box.content, gap: 16 },
      image: box.picture,
      title: text.h2,
      description: text.bodyRegular2,
      footer: box.footer,
    },
    promotedOnboarding: {
      pageContainer: { ...box.centered, gap: 24, padding: 24 },
      descriptions: { ...text.bodyRegular2, textAlign: 'center' },
      centerImage: { width: '100%', height: 240 },
    },
    pastCampaignList: {
      container: box.screen,
      item: { gap: 4, padding: 16 },
      title: text.bodyBold2,
      description: text.sectionLabel,
    },
    report: {
      container: box.screen,
      contentContainer: { ...box.content, gap: 16 },
      card: { ...box.card, gap: 8 },
      title: text.h5,
      value: text.h2,
      label: text.sectionLabel,
    },
    faq: {
      container: box.screen,
      contentContainer: box.content,
      question: text.bodyBold2,
      answer: text.bodyRegular2,
    },
    faqHeader: {
      container: { gap: 8, padding: 16 },
      title: text.h2,
      description: text.bodyRegular2,
    },
    faqQuestionList: {
      container: { paddingHorizontal: 16 },
      row: { ...box.spread, minHeight: 56, borderBottomWidth: 1, borderColor: colors.border },
      title: { ...text.bodyRegular2, flexShrink: 1 },
      icon: icon(16, colors.textThird),
    },
  });
