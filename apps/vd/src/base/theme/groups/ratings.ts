import { styleGroups } from '../styleGroups';
import type { StylePieces } from '../stylePieces';

export const ratings = ({ colors, text, icon, ...box }: StylePieces) =>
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
      reviews: { ...box.card, ...box.row, marginHorizontal: 16, gap: 8 },
      content: { flex: 1, gap: 4 },
      row: { ...box.row, flexWrap: 'wrap', gap: 8 },
      chevron: icon(16),
      share: { ...box.row, gap: 16, padding: 16 },
      shareButton: { ...box.middle, width: 40, height: 40 },
      shareIcon: icon(24, colors.primary),
      newTag: { ...box.tag, backgroundColor: colors.positiveMuted },
    },
    ratingOnboarding: {
      pageContainer: { ...box.centered, gap: 24, padding: 24 },
      descriptions: { ...text.bodyRegular2, textAlign: 'center' },
      centerImage: { width: '100%', height: 240 },
    },
    reviewList: {
      container: box.screen,
    },
    reviewLink: {
      container: { ...box.row, alignSelf: 'flex-start', gap: 4 },
      icon: icon(16, colors.primary),
    },
    reviewOverview: {
      container: { ...box.card, ...box.row, gap: 16, margin: 16 },
      content: { flex: 1, gap: 4 },
      row: { ...box.row, flexWrap: 'wrap', gap: 8 },
    },
    filterRating: {
      container: { gap: 12, paddingHorizontal: 16, paddingBottom: 16 },
      filters: { ...box.row, flexWrap: 'wrap', gap: 8 },
    },
    reviewCard: {
      container: { ...box.card, gap: 8, marginHorizontal: 16, marginBottom: 12 },
      notice: { ...box.row, gap: 4 },
      header: { ...box.row, gap: 12 },
      badge: {
        ...box.middle,
        width: 40,
        height: 40,
        borderRadius: 20,
        backgroundColor: colors.backgroundMuted,
      },
      headerText: { flex: 1, gap: 4 },
      rating: { ...box.row, gap: 8 },
    },
    reviewReply: {
      container: {
        flexDirection: 'row',
        gap: 8,
        padding: 12,
        borderRadius: 8,
        backgroundColor: colors.backgroundMuted,
      },
      content: { flex: 1, gap: 4 },
    },
    reviewsEmpty: {
      container: { ...box.middle, gap: 12, padding: 24 },
    },
    requestReview: {
      container: { gap: 8, padding: 16 },
      button: { alignSelf: 'flex-start' },
    },
    agentRatingDetailStyle: {
      container: box.screen,
      contentContainer: { ...box.content, gap: 24 },
      section: { gap: 8 },
      customer: { ...box.row, gap: 12 },
      avatar: {
        ...box.middle,
        width: 40,
        height: 40,
        borderRadius: 20,
        backgroundColor: colors.backgroundMuted,
      },
      avatarIcon: icon(20),
      name: { flex: 1 },
      question: { ...box.row, gap: 8 },
      divider: { ...box.line, marginTop: 8 },
      timelineRow: { flexDirection: 'row', gap: 12 },
      timelineIcon: icon(18),
      timelineText: { flex: 1 },
      photo: { width: 40, height: 40, borderRadius: 20 },
      replyButton: { margin: 16 },
    },
    agentRatingReviewReply: {
      container: box.screen,
      contentContainer: { ...box.content, flexGrow: 1, gap: 16 },
      button: { marginTop: 'auto' },
    },
    agentRatingReviewMessageInput: {
      input: { minHeight: 144, textAlignVertical: 'top' },
      counter: { textAlign: 'right' },
    },
    agentRatingReviewStatusReport: {
      container: { ...box.centered, gap: 12, padding: 24 },
      icon: icon(56),
      centered: { textAlign: 'center' },
    },
  });
