import { styleGroups } from '@vd/shell/theme/styleGroups';
import type { StylePieces } from '@vd/shell/theme/stylePieces';

export const listingPerformanceStyles = ({ text, ...box }: StylePieces) =>
  styleGroups({
    listingPerformance: {
      headerCross: { paddingHorizontal: 4 },
      headerIconContainer: box.middle,
      headerIconInnerIcon: box.middle,
      headerTitle: text.textFontPoppinsBold,
      subtitleContainer: box.row,
      headerSubtitle: text.bodyRegular3,
      amenitiesContainer: box.row,
      addressContainer: { ...box.row, flexShrink: 1 },
      headerAddress: { ...text.bodyRegular3, flexShrink: 1 },
    },
  });
