import { styleGroups } from '@vd/base/theme/styleGroups';
import type { StylePieces } from '@vd/base/theme/stylePieces';
import { themedStyles } from '@vd/base/theme/themedStyles';

const listingPerformanceStyles = ({ colors, text, ...box }: StylePieces) =>
  styleGroups({
    listingPerformance: {
      headerCross: { paddingHorizontal: 4 },
      headerIconContainer: box.middle,
      headerIconInnerIcon: box.middle,
      headerTitle: text.textFontPoppinsBold,
      subtitleContainer: box.row,
      // The address gives way, not the price.
      headerSubtitle: { ...text.bodyRegular3, flexShrink: 0 },
      amenitiesContainer: { ...box.row, gap: 4 },
      addressContainer: { ...box.row, flexShrink: 1, gap: 4 },
      headerAddress: { ...text.bodyRegular3, flexShrink: 1 },
    },
    performanceScreen: {
      container: box.screen,
      content: { gap: 16, padding: 16 },
      header: { ...box.spread, gap: 16 },
      cards: { flexDirection: 'row', gap: 8 },
      loading: { minHeight: 240 },
    },
    overviewCard: {
      container: {
        flex: 1,
        gap: 4,
        padding: 12,
        borderWidth: 1,
        borderRadius: 8,
        borderColor: colors.border,
        backgroundColor: colors.card,
      },
      selectedContainer: {
        borderColor: colors.textPrimary,
        backgroundColor: colors.backgroundMuted,
      },
    },
    performanceGraph: { container: { alignItems: 'flex-end', gap: 16 } },
    periodPicker: {
      container: box.screen,
      content: { padding: 16 },
    },
  });

export const useListingPerformanceStyles = themedStyles(listingPerformanceStyles);
