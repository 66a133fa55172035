import { styleGroups } from '@vd/shell/theme/styleGroups';
import type { StylePieces } from '@vd/shell/theme/stylePieces';
import { cardStyles } from './card/styles';

export const listingStyles = (pieces: StylePieces) => {
  const { colors, text, icon, ...box } = pieces;
  const footer = {
    ...box.spread,
    gap: 8,
    padding: 12,
    borderTopWidth: 1,
    borderColor: colors.border,
  } as const;
  const advertisingGradient = [colors.orange, colors.atomicTangerine] as const;

  return {
    advertisingGradient,
    ...cardStyles(pieces),
    ...styleGroups({
      list: {
        container: { ...box.screen, backgroundColor: colors.backgroundMuted },
        contentContainer: { paddingBottom: 96 },
        header: { gap: 12, padding: 16 },
        emptyNotificationAlert: { margin: 0, padding: 0, borderWidth: 0 },
        footerLoader: { padding: 24 },
      },
      listingCardExpanded: {
        container: { gap: 12, padding: 12 },
        chips: { flexDirection: 'row', gap: 8 },
        chip: box.pill,
        activeChip: box.activePill,
        expiryRow: { ...box.spread, paddingVertical: 4 },
        expiryText: text.bodyRegular3,
        footer,
      },
      listingCardExpandedNew: {
        container: { gap: 12, padding: 12 },
        caption: text.caption,
        gridRow: { flexDirection: 'row', gap: 8 },
        gridItem: { ...box.pill, flex: 1 },
        performanceRow: { ...box.spread, paddingVertical: 8 },
      },
      footerListingViewStyles: { container: footer, title: text.button3, icon: icon(16) },
      collapsedFooterViewStyles: { container: footer, title: text.bodyRegular3, icon: icon(14) },
      expandedFooterViewStyles: {
        container: { ...footer, backgroundColor: colors.backgroundMuted },
        title: text.bodyRegular3,
        icon: icon(14),
      },
      filterBar: {
        container: { ...box.row, gap: 8, paddingHorizontal: 16, minHeight: 56 },
        title: text.h3,
        button: box.pill,
      },
      quickSearch: {
        container: { ...box.field, ...box.row, gap: 8, marginHorizontal: 16 },
        input: { ...text.bodyRegular2, flex: 1 },
        icon: icon(18, colors.textThird),
      },
      noListings: {
        container: { ...box.centered, gap: 12, padding: 24 },
        image: { width: 200, height: 160 },
        title: { ...text.h3, textAlign: 'center' },
        description: { ...text.sectionLabel, textAlign: 'center' },
      },
      listHeaderAdCreditsInfo: {
        container: { ...box.card, gap: 8 },
        expandedDescriptionContainer: { flexDirection: 'row', gap: 8 },
        expandedWarningIcon: icon(16, colors.warning),
        expandedDesctiption: { ...text.bodyRegular2, flexShrink: 1 },
        boldText: text.bodyBold2,
      },
      listingIssuesFilter: {
        container: { ...box.card, ...box.row, gap: 8, backgroundColor: colors.warningMuted },
        message: { flexShrink: 1 },
        boldText: { fontFamily: text.bodyBold1.fontFamily },
        cta: { color: colors.primary },
      },
      brazeEngagementCard: {
        container: { ...box.card, ...box.row, gap: 12 },
        image: box.thumbnail,
        title: text.bodyBold2,
        description: { ...text.bodyRegular3, flexShrink: 1 },
        closeIcon: icon(16, colors.textThird),
      },
      advertising: {
        container: { ...box.row, gap: 12, padding: 16, borderRadius: 8 },
        iconContainer: { ...box.middle, width: 40, height: 40, borderRadius: 20 },
        icon: icon(24, colors.white),
        title: { color: colors.white },
        description: { color: colors.white },
        advertisingGradient,
      },
      creditWidget: {
        container: { flexDirection: 'row', gap: 16 },
        item: { ...box.row, gap: 8 },
        icon: { width: 24, height: 24 },
        separator: { width: 1, alignSelf: 'stretch', backgroundColor: colors.border },
      },
      qualityBadge: {
        container: { ...box.tag, gap: 4 },
        high: { backgroundColor: colors.positiveMuted },
        medium: { backgroundColor: colors.warningMuted },
        low: { backgroundColor: colors.negativeMuted },
        icon: icon(14),
      },
      qualityScoreStyle: {
        container: { ...box.card, gap: 8 },
        marginHorizontal: { marginHorizontal: 16 },
        percent: text.h2,
        detail: text.bodyRegular3,
        btn: { alignSelf: 'flex-start' },
        btnLabel: { color: colors.primary },
      },
      performanceCard: {
        container: { ...box.card, gap: 8 },
        row: { ...box.spread, gap: 12 },
        title: text.bodyBold2,
        value: text.h5,
        description: text.bodyRegular3,
      },
      propertyPhoto: {
        container: { ...box.thumbnail, overflow: 'hidden' },
        image: { width: '100%', height: '100%' },
        actionContainer: { ...box.tag, position: 'absolute', zIndex: 1, top: 4, right: 4 },
        icon: icon(16, colors.white),
      },
      listingVideo: {
        container: { ...box.card, padding: 0, overflow: 'hidden' },
        image: box.picture,
        playIcon: icon(40, colors.white),
        title: { ...text.bodyBold2, padding: 12 },
      },
      aiAnimationButton: {
        container: { borderRadius: 20, overflow: 'hidden' },
        gradient: { ...box.button, gap: 8 },
        title: { ...text.button3, color: colors.white },
        icon: icon(16, colors.white),
      },
      giveFeedback: {
        container: { ...box.card, ...box.row, gap: 12, margin: 16 },
        icon: icon(24, colors.primary),
        title: { ...text.bodyRegular2, flex: 1 },
        btnGiveFeedback: { color: colors.primary },
      },
    }),
  };
};
