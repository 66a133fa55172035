import { styleGroups } from '../styleGroups';
import type { StylePieces } from '../stylePieces';

export const listings = ({ colors, text, icon, ...box }: StylePieces) => {
  const footer = {
    ...box.spread,
    gap: 8,
    padding: 12,
    borderTopWidth: 1,
    borderColor: colors.border,
  } as const;
  const advertisingGradient = [colors.orangeDark, colors.thunderbird] as const;

  return {
    advertisingGradient,
    ...styleGroups({
      footerListingViewStyles: { container: footer, title: text.button3, icon: icon(16) },
      collapsedFooterViewStyles: { container: footer, title: text.bodyRegular3, icon: icon(14) },
      expandedFooterViewStyles: {
        container: { ...footer, backgroundColor: colors.backgroundMuted },
        title: text.bodyRegular3,
        icon: icon(14),
      },
      creditWidget: {
        container: { flexDirection: 'row', gap: 16 },
        // Without room for a warning beside its amount, it stands below.
        item: { ...box.row, flexShrink: 1, flexWrap: 'wrap', columnGap: 8, rowGap: 4 },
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
        actionContainer: {
          ...box.tag,
          position: 'absolute',
          zIndex: 1,
          top: 4,
          right: 4,
          backgroundColor: colors.black50,
        },
        icon: icon(16, colors.white),
      },
      listingVideo: {
        container: {
          ...box.middle,
          width: 160,
          height: 96,
          borderRadius: 8,
          overflow: 'hidden',
          backgroundColor: colors.emperor,
        },
        image: box.overlay,
        playIcon: icon(40, colors.white),
        progress: { alignSelf: 'stretch', padding: 12 },
        deleteButton: {
          position: 'absolute',
          top: 4,
          right: 4,
          padding: 4,
          borderRadius: 4,
          backgroundColor: colors.black50,
        },
        deleteIcon: icon(16, colors.white),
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
