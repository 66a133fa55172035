import { styleGroups } from '@vd/shell/theme/styleGroups';
import type { StylePieces } from '@vd/shell/theme/stylePieces';

export const ratingStyles = ({ colors, text, icon, ...box }: StylePieces) =>
  styleGroups({
    ratingEntry: {
      root: { ...box.pill, gap: 4 },
      star: icon(14, colors.brandGold),
    },
    ratingStarViewStyle: {
      container: box.row,
      subTextContainer: { marginLeft: 8 },
    },
    ratingWidget: {
      container: { ...box.card, gap: 8 },
      headerContainer: box.spread,
      title: text.h3,
      rating: text.h1,
      description: text.sectionLabel,
      cta: { color: colors.primary },
    },
    reviewOverview: {
      container: { ...box.card, gap: 8, margin: 16 },
      rating: text.h1,
      count: text.sectionLabel,
      row: { ...box.spread, gap: 8 },
      bar: { ...box.line, flex: 1, height: 6, borderRadius: 3 },
      filledBar: { height: 6, borderRadius: 3, backgroundColor: colors.brandGold },
    },
    reviewCard: {
      container: { ...box.card, gap: 8, marginHorizontal: 16, marginBottom: 12 },
      headerContainer: box.spread,
      name: text.bodyBold2,
      date: text.caption,
      message: text.bodyRegular2,
      reply: { ...text.bodyRegular2, padding: 12, backgroundColor: colors.backgroundMuted },
      footer: { flexDirection: 'row', justifyContent: 'flex-end', gap: 16 },
    },
    filterRating: {
      container: { flexDirection: 'row', gap: 8, padding: 16 },
      filter: box.pill,
      activeFilter: box.activePill,
    },
    appealedReviewEmpty: {
      container: { ...box.centered, gap: 8, padding: 24 },
      title: { ...text.h3, textAlign: 'center' },
      description: { ...text.sectionLabel, textAlign: 'center' },
    },
    agentRatingDetailStyle: {
      container: box.screen,
      contentContainer: { ...box.content, gap: 16 },
      title: text.h3,
      message: text.bodyRegular2,
      timelineRow: { flexDirection: 'row', gap: 12 },
      timelineIcon: icon(18),
      timelineText: { ...text.bodyRegular3, flexShrink: 1 },
    },
    agentRatingReviewReply: {
      container: box.screen,
      contentContainer: { ...box.content, gap: 16 },
      description: text.bodyRegular2,
      footer: box.footer,
    },
    agentRatingReviewMessageInput: {
      container: { ...box.field, minHeight: 160, paddingVertical: 12 },
      errorContainer: { borderColor: colors.negative },
      input: { ...text.bodyRegular2, flex: 1, textAlignVertical: 'top' },
      counter: { ...text.caption, textAlign: 'right' },
    },
    agentRatingReviewStatusReport: {
      container: { ...box.centered, gap: 12, padding: 24 },
      icon: icon(56),
      title: { ...text.h3, textAlign: 'center' },
      description: { ...text.bodyRegular2, textAlign: 'center' },
    },
  });
