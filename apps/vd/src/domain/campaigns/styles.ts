import { styleGroups } from '@vd/base/theme/styleGroups';
import type { StylePieces } from '@vd/base/theme/stylePieces';
import { themedStyles } from '@vd/base/theme/themedStyles';

const promotedListingStyles = ({ text, ...box }: StylePieces) =>
  styleGroups({
    promotedOnboarding: {
      pageContainer: { ...box.centered, gap: 24, padding: 24 },
      descriptions: { ...text.bodyRegular2, textAlign: 'center' },
      centerImage: { width: '100%', height: 240 },
    },
  });

export const usePromotedListingStyles = themedStyles(promotedListingStyles);
